import { ApplicationLimits } from '@/core/ApplicationLimits';
import { Lifetime } from '@/core/Lifetime';
import { OperationError } from '@/core/OperationError';
import { Feed } from '@/data/models/Feed';
import { FishingSpot } from '@/data/models/FishingSpot';
import type { FishingWater } from '@/data/models/FishingWater';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { waterCatches } from '@/scenes/shared/cards/catchSources';
import { SceneInteractor } from '@/scenes/shared/SceneInteractor';
import { SecondTry } from '@/scenes/shared/SecondTry';
import { waterSpots } from '@/scenes/shared/spots/spotSources';
import { PinnedList } from './PinnedList';
import type { WaterMapModels } from './WaterMapModels';

const { PaginationLimit } = ApplicationLimits;

/** What both maps of waters do: one water with its pins, and a card of what is selected. */
export abstract class WaterMapInteractor<
  Presenter extends WaterMapInteractor.Presenter = WaterMapInteractor.Presenter,
> extends SceneInteractor<Presenter> {
  protected fishingWater: FishingWater | undefined;
  protected selected: WaterMapModels.Entity | undefined;
  protected showsCatches = true;
  protected showsFishingSpots = true;
  /** Who has moved the map isn't taken elsewhere by what comes late. */
  protected isMovedByUser = false;
  private catches: PinnedList<Feed> | undefined;
  private fishingSpots: PinnedList<FishingSpot> | undefined;
  private readonly openingDate = new Date();
  /** Only the newest answer is waited for. */
  private awaited: Promise<unknown> | undefined;
  private error: OperationError | undefined;
  private readonly secondTry = new SecondTry(this.lifetime);
  /** Of the catches and fishing spots of one water. */
  private itemsLifetime = new Lifetime();

  constructor(presenter: Presenter, router: SceneRouter) {
    super(presenter, router);
    this.lifetime.add(() => this.closeItems());
  }

  abstract override shouldSetupScene(): void;

  shouldFollowMove() {
    this.isMovedByUser = true;
  }

  /** A pin was pressed. Pressed again, it brings back a card that was closed. */
  shouldSelect(id: string) {
    const entity = this.find(id);
    if (!entity) return;
    this.select(entity);
    this.presenter.presentAboveCard(entity);
  }

  shouldSwitch(items: WaterMapModels.ItemsChip) {
    if (items === 'catches') this.showsCatches = !this.showsCatches;
    else this.showsFishingSpots = !this.showsFishingSpots;
    this.present();
  }

  /** Its pin stays selected. */
  shouldCloseCard() {
    this.presenter.presentCard(undefined);
  }

  shouldOpenDetails() {
    const { selected, router } = this;
    if (!selected?.uuid) return;
    if (selected instanceof Feed) router.navigateToCatchDetails(selected.uuid);
    else if (selected instanceof FishingSpot) router.navigateToFishingSpotDetails(selected.uuid);
    else router.navigateToFishingWaterDetails(selected.uuid);
  }

  protected find(id: string): WaterMapModels.Entity | undefined {
    return this.catches?.find(id) ?? this.fishingSpots?.find(id);
  }

  protected select(entity: WaterMapModels.Entity) {
    this.selected = entity;
    this.present();
    this.presenter.presentCard(entity);
  }

  /** Draws the chips and the map anew. */
  protected abstract present(): void;

  protected shown(): WaterMapModels.Shown {
    const { fishingWater, showsCatches, showsFishingSpots, selected } = this;
    return {
      fishingWater,
      catches: this.catches?.items ?? [],
      fishingSpots: this.fishingSpots?.items ?? [],
      showsCatches,
      showsFishingSpots,
      selected,
    };
  }

  // What is read once

  protected async read<Answer>(ask: () => Promise<Answer>, show: (answer: Answer) => void) {
    const answer = ask();
    this.awaited = answer;
    this.error = undefined;
    this.secondTry.forget();
    this.presentStatus();
    const goOn = await answer.then(
      (found) => () => show(found),
      (error: unknown) => () => {
        this.error = OperationError.fromError(error);
        this.secondTry.wait(() => void this.read(ask, show));
      },
    );
    if (answer !== this.awaited || this.lifetime.hasEnded) return;
    this.awaited = undefined;
    goOn();
    this.presentStatus();
  }

  /** What is still on its way is no longer wanted. */
  protected forget() {
    this.awaited = undefined;
    this.error = undefined;
    this.secondTry.forget();
    this.closeItems();
    this.presentStatus();
  }

  private presentStatus() {
    const lists = [this.catches, this.fishingSpots];
    const isLoading = this.awaited !== undefined || lists.some((list) => list?.isFetching);
    const error = this.error ?? lists.map((list) => list?.error).find((one) => one);
    this.presenter.presentStatus(isLoading, error);
  }

  // The water's catches and fishing spots

  protected openItems(fishingWaterId: string) {
    this.closeItems();
    const date = this.openingDate;
    const onChange = () => this.itemsDidChange();
    this.catches = new PinnedList(
      waterCatches({ fishingWaterId }),
      { limit: PaginationLimit.catches, date },
      onChange,
      this.itemsLifetime,
    );
    this.fishingSpots = new PinnedList(
      waterSpots(fishingWaterId),
      { limit: PaginationLimit.fishingSpots, date },
      onChange,
      this.itemsLifetime,
    );
    this.catches.fetch();
    this.fishingSpots.fetch();
  }

  private closeItems() {
    this.itemsLifetime.end();
    this.itemsLifetime = new Lifetime();
    this.catches = undefined;
    this.fishingSpots = undefined;
  }

  protected itemsDidChange() {
    this.present();
    this.presentStatus();
  }
}

export namespace WaterMapInteractor {
  export interface Presenter {
    presentCard(selected: WaterMapModels.Entity | undefined): void;
    presentAboveCard(selected: WaterMapModels.Entity): void;
    presentStatus(isLoading: boolean, error: OperationError | undefined): void;
  }
}
