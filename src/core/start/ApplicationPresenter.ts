import type { ApplicationModels } from './ApplicationModels';

export class ApplicationPresenter {
  constructor(private readonly displayer: ApplicationPresenter.Displayer) {}

  presentSetupScene({ type }: ApplicationModels.SetupScene.Response) {
    this.displayer.displaySetupScene({ type });
  }
}

export namespace ApplicationPresenter {
  export interface Displayer {
    displaySetupScene(viewModel: ApplicationModels.SetupScene.ViewModel): void;
  }
}
