import { SceneRouter } from '@/navigation/SceneRouter';

export class RegisterRouter extends SceneRouter {}
