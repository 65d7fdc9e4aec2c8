import type { Reply } from '@/navigation/Reply';
import type { SceneRouter } from '@/navigation/SceneRouter';
import type { RoutedScene } from '@/scenes/shared/RoutedScene';
import { redraw } from '@/ui/kit/base/redraw';
import type { OptionsModel } from './OptionsModel';

/** Lets the user change to another option, which closes the screen. */
export class OptionsInteractor<Type> implements RoutedScene.Interactor {
  constructor(
    private readonly model: OptionsModel<Type>,
    private readonly router: SceneRouter,
    private selectedType: Type,
    private readonly reply: Reply<Type> | undefined,
  ) {}

  shouldSetupScene() {
    this.presentSelection();
  }

  shouldSelect(type: Type) {
    if (type === this.selectedType) return;
    this.selectedType = type;
    this.presentSelection();
    this.reply?.send(type);
    this.router.dismissScene();
  }

  private presentSelection() {
    for (const { type, cell } of this.model.options) {
      redraw(cell, { isSelected: type === this.selectedType });
    }
  }
}
