import { SceneTag } from '@/core/SceneTag';
import { placeholder, type Scene } from './Scene';

/** What a user sees until the app knows who it is, and what a new one is asked before the rest. */
export const authenticationScenes: Scene[] = [
  placeholder(SceneTag.AuthenticationScene, { gestureEnabled: false }),
  placeholder(SceneTag.LoginScene),
  placeholder(SceneTag.RegisterScene),
  placeholder(SceneTag.ForgotPasswordScene),
  placeholder(SceneTag.OnboardingNotificationPermissionsScene, { gestureEnabled: false }),
  placeholder(SceneTag.OnboardingLocationPermissionsScene, { gestureEnabled: false }),
];
