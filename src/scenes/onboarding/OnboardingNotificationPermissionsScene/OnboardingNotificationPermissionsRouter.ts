import { SceneRouter } from '@/navigation/SceneRouter';

export class OnboardingNotificationPermissionsRouter extends SceneRouter {}
