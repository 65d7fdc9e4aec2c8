import type { OnboardingScene } from './OnboardingScene';

/** The introduction is in no stack: whoever shows it knows what comes after. */
export class OnboardingRouter {
  constructor(private readonly scene: OnboardingScene) {}

  dismissScene() {
    this.scene.props.delegate.onboardingSceneDidFinishOnboarding(this.scene);
  }
}
