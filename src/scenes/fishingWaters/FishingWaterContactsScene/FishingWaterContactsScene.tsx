/*
 * Shows the contacts of the fishing water named in the route, each with a button to call. The
 * shared scene for a water's links draws the list, and this class gives it the texts, the
 * presenter that makes the cells and the interactor that loads the contacts.
 */
import { SceneTag } from '@/core/SceneTag';
import type { Contact } from '@/data/models/Contact';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { newBar } from '@/scenes/shared/PushedScene';
import { WaterLinksScene } from '../shared/WaterLinksScene';
import { FishingWaterContactsInteractor } from './FishingWaterContactsInteractor';
import { FishingWaterContactsLocalization } from './FishingWaterContactsLocalization';
import { FishingWaterContactsPresenter } from './FishingWaterContactsPresenter';

const { title, noItemsText } = FishingWaterContactsLocalization.instance;

/** Whom to call about a fishing water. */
export class FishingWaterContactsScene extends WaterLinksScene<
  SceneTag.FishingWaterContactsScene,
  Contact
> {
  static readonly TAG = SceneTag.FishingWaterContactsScene;
  static readonly Model = ListPresenter.Model<Contact>;

  protected readonly bar = newBar(title);
  /**
   * The value on the right is the constant from the top of the module, not the field itself.
   */
  protected override readonly noItemsText = noItemsText;
  protected readonly presenter = new FishingWaterContactsPresenter(this.props.model);
  /**
   * Takes `presenter`, so it must stay below that field.
   */
  protected readonly interactor = new FishingWaterContactsInteractor(
    this.props.route.params.fishingWaterId,
    this.presenter,
    this.router,
  );
}
