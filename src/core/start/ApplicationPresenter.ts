import type { ApplicationModels } from './ApplicationModels';

export class ApplicationPresenter {
  constructor(
    private readonly model: ApplicationModels.Model,
    private readonly scene: { reload(): void },
  ) {}

  presentSetupScene(type: ApplicationModels.SceneType) {
    this.model.sceneType = type;
    this.scene.reload();
  }
}
