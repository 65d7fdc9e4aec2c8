import type { ApplicationInteractor } from './ApplicationInteractor';
import { ApplicationModels } from './ApplicationModels';

const { SceneType } = ApplicationModels;

/** The ways between the top-level scenes, once the app has started. */
export class ApplicationRouter {
  constructor(private readonly interactor: ApplicationInteractor) {}

  readonly navigateToMain = () => this.interactor.shouldSelectScene({ type: SceneType.main });

  readonly navigateToAuthentication = () =>
    this.interactor.shouldSelectScene({ type: SceneType.authentication });
}
