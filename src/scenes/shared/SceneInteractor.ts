import type { Lifetime } from '@/core/Lifetime';
import type { SceneRouter } from '@/navigation/SceneRouter';

/** Decides what happens on one screen. */
export abstract class SceneInteractor<Presenter, Router extends SceneRouter = SceneRouter> {
  constructor(
    protected readonly presenter: Presenter,
    protected readonly router: Router,
  ) {}

  /** What is started for the screen is added here, and ends with it. */
  get lifetime(): Lifetime {
    return this.router.lifetime;
  }

  /** The screen has opened. */
  shouldSetupScene() {}
}
