/*
 * Runs the tab that lists private and public fishing waters. It holds two lists side by side, each
 * with its own county filter, and the public one also with a sort and the user's position. A
 * change to one of these is stored first, and then the list concerned is restarted with a source
 * built from the stored values. Counties and position are kept as promises, so callers that come
 * while a request is running share it. Taps on cards and buttons end in the router, and several of
 * them are tracked as well.
 */
import { ApplicationLimits } from '@/core/ApplicationLimits';
import { FishingWatersSort } from '@/core/FishingWatersSort';
import { AnalyticsEvent } from '@/core/managers/AnalyticsEvent';
import { AnalyticsManager } from '@/core/managers/AnalyticsManager';
import { SelectionType } from '@/core/SelectionType';
import type { County } from '@/data/models/County';
import { FishingWater } from '@/data/models/FishingWater';
import type { Location } from '@/data/models/Location';
import { observeAppInView } from '@/platform/appInView';
import { ListInteractor } from '@/scenes/shared/list/ListInteractor';
import type { ListSource } from '@/scenes/shared/list/ListSource';
import { reportChoice, shareChoice } from '@/scenes/shared/menus/choices';
import { showSheet } from '@/ui/shared/alerts/showSheet';
import { FishingWatersModels } from './FishingWatersModels';
import type { FishingWatersPresenter } from './FishingWatersPresenter';
import { FishingWatersWorker } from './FishingWatersWorker';

const { ButtonName, ScreenName } = AnalyticsEvent;
const { TabActionType } = FishingWatersModels;
type TabActionType = FishingWatersModels.TabActionType;

const { fishingWaters: limit } = ApplicationLimits.PaginationLimit;

/** Private waters by their rating; public ones, too, or the closest first. */
export class FishingWatersInteractor extends ListInteractor<FishingWater, FishingWatersPresenter> {
  private readonly worker = new FishingWatersWorker();
  private readonly analyticsManager = new AnalyticsManager();

  /**
   * Set while the counties are being fetched and after they have arrived; cleared by a failure,
   * which allows another try.
   */
  private fetchedCounties: Promise<void> | undefined;
  private privateCounty: County | undefined;
  private publicCounty: County | undefined;
  /**
   * The public list starts with the closest waters, at first without a position.
   */
  private publicSort = FishingWatersSort.closest;
  /** Absent unless it is known, or looked for. */
  private position: Promise<Location | undefined> | undefined;

  /**
   * The two sources read the worker, the counties, the sort and the position, so these fields have
   * to be declared above the lists.
   */
  private readonly privateWaters = this.hold(this.privateSource(), limit);
  private readonly publicWaters = this.hold(this.publicSource(), limit);

  protected override newLists() {
    return [this.privateWaters, this.publicWaters] as const;
  }

  private privateSource(): ListSource<FishingWater> {
    return this.worker.bestWaters(true, this.privateCounty?.uuid);
  }

  /**
   * Takes the values of this moment, so a later change has no effect until the list is restarted.
   * The closest waters get the promise of the position, not its result, and can therefore be set
   * up while the search is still running.
   */
  private publicSource(): ListSource<FishingWater> {
    const { worker, publicCounty, publicSort, position } = this;
    return publicSort === FishingWatersSort.closest
      ? worker.closestPublicWaters(position, publicCounty?.uuid)
      : worker.bestWaters(false, publicCounty?.uuid);
  }

  override shouldSetupScene() {
    this.lifetime.add(
      observeAppInView((isInView) => {
        // Permission may have been granted in the device's settings while the app was out of view,
        // so coming back is a reason to look again.
        if (isInView) void this.findPositionUnasked();
      }),
    );
    super.shouldSetupScene();
    void this.findPositionUnasked();
  }

  shouldHandleTabAction(tab: TabActionType) {
    // Where the tab isn't newly selected, neither the position nor the banner is touched.
    if (!this.shouldSelectTab(tab)) return;
    if (tab === TabActionType.public) this.findPosition(true);
    // Needed even after findPosition, which returns early when a position is there, and for the
    // private tab, where the banner has to go.
    this.presentLocationBanner();
  }

  // Where the user is

  /** Who has said no isn't asked again as long as nothing needs the answer. */
  private async findPositionUnasked() {
    if (await this.worker.mayFindPosition()) this.findPosition(false);
  }

  /** Once it is known it stays, and with it the order of the list. */
  private findPosition(mayAsk: boolean) {
    // A running search counts, too, because the promise is stored before its answer is there.
    if (this.position) return;
    this.position = this.worker.findPosition(mayAsk);
    this.presentLocationBanner();
    // Sorted by rating, the public waters don't depend on the position and keep their place.
    if (this.publicSort === FishingWatersSort.closest) this.restartPublicWaters();
    // No location means the search failed. Forgetting the promise brings the banner back and lets
    // a later call search again; the list isn't restarted for it.
    void this.position.then((location) => {
      if (location) return;
      this.position = undefined;
      this.presentLocationBanner();
    });
  }

  private presentLocationBanner() {
    // The banner belongs to the public waters and hides as soon as a search begins, not when it
    // succeeds.
    const isNeeded = this.shownList === this.publicWaters && !this.position;
    this.presenter.presentLocationBanner(isNeeded);
  }

  // Which waters show

  override shouldFetchPage() {
    // Not awaited, so paging goes on meanwhile; a failed request is caught in fetchCounties and
    // can't surface here.
    void this.findCounties();
    super.shouldFetchPage();
  }

  private findCounties(): Promise<void> {
    // Keeps the first promise, so a page and prepareItems asking at the same time cause one
    // request between them.
    this.fetchedCounties ??= this.fetchCounties();
    return this.fetchedCounties;
  }

  /** The list does without them, too; the next page asks again. */
  private async fetchCounties() {
    try {
      this.presenter.presentCounties(await this.worker.fetchCounties());
    } catch {
      this.fetchedCounties = undefined;
    }
  }

  /** The first waters wait for the counties, which would push them down under a finger. */
  async prepareItems() {
    // Later pages don't wait. A failed fetch resolves as well, so the waters appear even without
    // counties.
    if (this.privateWaters.pageCount === 0) await this.findCounties();
  }

  /**
   * The county has to be stored before privateSource reads it. Undefined lifts the filter. The
   * public list keeps its own county and isn't restarted.
   */
  shouldUpdatePrivateCounty(county: County | undefined) {
    this.privateCounty = county;
    this.presenter.presentPrivateCounty(county);
    this.privateWaters.restart(this.privateSource());
  }

  private updatePublicCounty(county: County | undefined) {
    this.publicCounty = county;
    this.presenter.presentPublicCounty(county);
    this.restartPublicWaters();
  }

  private updatePublicSort(sort: FishingWatersSort) {
    this.publicSort = sort;
    this.presenter.presentPublicSort(sort);
    this.restartPublicWaters();
  }

  private restartPublicWaters() {
    this.publicWaters.restart(this.publicSource());
  }

  // A water's card

  shouldOpenWater(id: string | undefined) {
    if (id) this.router.navigateToFishingWaterDetails(id);
  }

  shouldShowMore(id: string | undefined) {
    // The cards know just the id, so the water is looked up again; if it isn't found, no sheet
    // opens.
    const water = this.find(id);
    if (!water) return;
    showSheet(this.router, [
      reportChoice(this.router, water, FishingWater.reportEntityType(water)),
      shareChoice(this.router, () => this.presenter.share(water)),
    ]);
  }

  shouldOpenImage(id: string | undefined, index: number) {
    const water = this.find(id);
    if (!water) return;
    // The index was counted among the card's photos, so the gallery has to list the images in the
    // same order.
    const images = this.presenter.galleryImages(water);
    this.router.navigateToGalleryImage({ images, selectedIndex: index });
  }

  // Ways out

  shouldNavigateToSearchFishingWaters() {
    this.router.navigateToSearchFishingWaters();
    this.trackPress(ButtonName.navigationSearch);
  }

  shouldNavigateToFilterFishingWaters() {
    // Holds a single undefined when no county is chosen.
    const selectedIds = [this.publicCounty?.uuid];
    // The chooser answers with an array, of which the first entry counts. An empty one gives
    // undefined, and the public waters are shown for all counties again.
    this.router.navigateToChooseCounties(
      { selectionType: SelectionType.single, selectedIds },
      ([county]) => this.updatePublicCounty(county),
    );
    this.trackPress(ButtonName.headerFilter);
  }

  shouldNavigateToSortFishingWaters() {
    this.router.navigateToSortFishingWaters(this.publicSort, (sort) => this.updatePublicSort(sort));
    this.trackPress(ButtonName.headerSort);
  }

  shouldHandleNavigationMapAction() {
    this.openMap();
    this.trackPress(ButtonName.navigationMap);
  }

  shouldHandleFloatingMapAction() {
    this.openMap();
    this.trackPress(ButtonName.floatMap);
  }

  /**
   * Both map buttons end here and differ only in the name they are tracked under. The map gets the
   * filter of the tab that is showing, or no county if none is chosen.
   */
  private openMap() {
    const isPrivate = this.shownList === this.privateWaters;
    const county = isPrivate ? this.privateCounty : this.publicCounty;
    this.router.navigateToFishingWatersMap({ isPrivate, selectedCountyId: county?.uuid });
  }

  private trackPress(button: AnalyticsEvent.ButtonName) {
    this.analyticsManager.trackPress(ScreenName.fishingWaters, button);
  }
}
