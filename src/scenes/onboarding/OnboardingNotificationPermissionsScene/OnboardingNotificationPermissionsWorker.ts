import { RemoteNotificationsManager } from '@/core/managers/RemoteNotificationsManager';

export class OnboardingNotificationPermissionsWorker extends RemoteNotificationsManager {}
