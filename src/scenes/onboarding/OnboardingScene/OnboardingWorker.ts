import { UserDefaultsManager } from '@/core/managers/UserDefaultsManager';

export class OnboardingWorker extends UserDefaultsManager {}
