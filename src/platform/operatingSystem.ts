import { Platform } from 'react-native';
import type { OperatingSystem } from './operatingSystem.types';

export const operatingSystem: OperatingSystem = Platform.OS === 'ios' ? 'ios' : 'android';

export const operatingSystemVersion = String(Platform.Version);
