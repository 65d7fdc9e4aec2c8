import { AuthenticationScene } from '@/scenes/authentication/AuthenticationScene/AuthenticationScene';
import { ForgotPasswordScene } from '@/scenes/authentication/ForgotPasswordScene/ForgotPasswordScene';
import { LoginScene } from '@/scenes/authentication/LoginScene/LoginScene';
import { RegisterScene } from '@/scenes/authentication/RegisterScene/RegisterScene';
import { OnboardingLocationPermissionsScene } from '@/scenes/onboarding/OnboardingLocationPermissionsScene/OnboardingLocationPermissionsScene';
import { OnboardingNotificationPermissionsScene } from '@/scenes/onboarding/OnboardingNotificationPermissionsScene/OnboardingNotificationPermissionsScene';
import { scene, type Scene } from './Scene';

/** What a user sees until the app knows who it is, and what a new one is asked before the rest. */
export const authenticationScenes: Scene[] = [
  scene(AuthenticationScene, { gestureEnabled: false }),
  scene(LoginScene),
  scene(RegisterScene),
  scene(ForgotPasswordScene),
  scene(OnboardingNotificationPermissionsScene, { gestureEnabled: false }),
  scene(OnboardingLocationPermissionsScene, { gestureEnabled: false }),
];
