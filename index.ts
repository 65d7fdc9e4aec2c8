import { registerRootComponent } from 'expo';
import { ApplicationScene } from '@/core/start/ApplicationScene';

registerRootComponent(ApplicationScene);
