import { AnalyticsEvent } from '@/core/managers/AnalyticsEvent';
import { AnalyticsManager } from '@/core/managers/AnalyticsManager';
import { OperationError } from '@/core/OperationError';
import type { SceneRouter } from '@/navigation/SceneRouter';
import type { Stop } from '@/platform/stop.types';
import { REFRESH_PERIOD, RepeatingTimer } from '@/scenes/shared/RepeatingTimer';
import { SceneInteractor } from '@/scenes/shared/SceneInteractor';
import { SecondTry } from '@/scenes/shared/SecondTry';
import { type Choice, showSheet } from '@/ui/shared/alerts/showSheet';

/** The logic of a page about one thing, which it follows as long as it is open. */
export abstract class DetailsInteractor<
  Entity,
  Presenter extends DetailsInteractor.Presenter,
> extends SceneInteractor<Presenter> {
  /** What the page shows, as soon as it shows it. */
  protected entity: Entity | undefined;
  /** What is told while the page still opens waits until it has. */
  private news: Entity | undefined;
  private isLoading = false;
  private readonly secondTry = new SecondTry(this.lifetime);
  private readonly refreshTimer = new RepeatingTimer(
    REFRESH_PERIOD,
    () => this.presentAgain(),
    this.lifetime,
  );
  private readonly analyticsManager = new AnalyticsManager();

  protected abstract readonly screenName: AnalyticsEvent.ScreenName;
  /** Absent where the page is about the user. */
  protected abstract readonly entityType: AnalyticsEvent.Entity.Type | undefined;

  constructor(
    protected readonly id: string,
    presenter: Presenter,
    router: SceneRouter,
  ) {
    super(presenter, router);
  }

  /** Finds out all that the page needs before it can show. Each step stands in a `once`. */
  protected abstract load(): Promise<Entity>;
  /** Tells of every change from now on. */
  protected abstract observe(onChange: (entity: Entity) => void): Stop;
  protected abstract present(entity: Entity): void;
  /** Behind the three dots of the bar. */
  protected moreChoices?(entity: Entity): Choice[];

  override shouldSetupScene() {
    const stop = this.observe((entity) => {
      this.news = entity;
      if (this.entity) this.show(entity);
      // There is a connection again, if that was missing.
      else void this.shouldFetchDetails();
    });
    this.lifetime.add(stop);
    void this.shouldFetchDetails();
    this.refreshTimer.start();
  }

  async shouldFetchDetails() {
    if (this.isLoading) return;
    this.secondTry.forget();
    this.isLoading = true;
    this.presenter.presentLoading(true);
    const present = await this.load().then(
      (entity) => () => this.show(this.news ?? entity),
      (error: unknown) => () => this.showError(OperationError.fromError(error)),
    );
    this.isLoading = false;
    if (this.lifetime.hasEnded) return;
    this.presenter.presentLoading(false);
    present();
  }

  private showError(error: OperationError) {
    this.presenter.presentError(error);
    if (error === OperationError.noInternetConnection) {
      this.secondTry.wait(() => void this.shouldFetchDetails());
    }
  }

  shouldHandleMoreAction() {
    if (!this.entity || !this.moreChoices) return;
    showSheet(this.router, this.moreChoices(this.entity));
    this.trackPress(AnalyticsEvent.ButtonName.navigationMore);
  }

  protected show(entity: Entity) {
    this.entity = entity;
    this.present(entity);
  }

  protected presentAgain() {
    if (this.entity) this.present(this.entity);
  }

  protected trackPress(button: AnalyticsEvent.ButtonName) {
    const { screenName, entityType: type, id } = this;
    this.analyticsManager.trackPress(screenName, button, type && { type, id });
  }
}

export namespace DetailsInteractor {
  export interface Presenter {
    presentLoading(isLoading: boolean): void;
    presentError(error: OperationError): void;
  }
}
