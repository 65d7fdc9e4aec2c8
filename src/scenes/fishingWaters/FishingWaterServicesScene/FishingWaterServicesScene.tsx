/*
 * Shows the services of a fishing water as a list, with a button for requesting an appointment
 * after it. The interactor loads the services and reports to the presenter, whose cell models
 * renderRow draws. The button goes to the interactor, which leads to the contacts.
 */
import { fill } from '@/core/helpers/fill';
import { SceneTag } from '@/core/SceneTag';
import type { Service } from '@/data/models/Service';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { newBar } from '@/scenes/shared/PushedScene';
import { FootButton } from '@/ui/kit/buttons/FootButton';
import { WaterInfoScene } from '../shared/WaterInfoScene';
import { FishingWaterServicesInteractor } from './FishingWaterServicesInteractor';
import { FishingWaterServicesLocalization } from './FishingWaterServicesLocalization';
import { FishingWaterServicesPresenter } from './FishingWaterServicesPresenter';
import { ServiceCell } from './ServiceCell';

const { title, noItemsText } = FishingWaterServicesLocalization.instance;

/** What a fishing water offers, and for how much. */
export class FishingWaterServicesScene extends WaterInfoScene<
  SceneTag.FishingWaterServicesScene,
  Service
> {
  static readonly TAG = SceneTag.FishingWaterServicesScene;
  static readonly Model = ListPresenter.Model<Service>;

  protected readonly bar = newBar(title);
  protected override readonly noItemsText = noItemsText;
  /**
   * Must stay above the interactor, which is given this presenter as soon as it is made.
   */
  private readonly presenter = new FishingWaterServicesPresenter(this.props.model);
  protected readonly interactor = new FishingWaterServicesInteractor(
    this.props.route.params.fishingWaterId,
    this.presenter,
    this.router,
  );
  /**
   * Kept in a field, so rendering the scene again doesn't replace the button's model.
   */
  private readonly appointmentButton = fill(new FootButton.Model(), {
    title: ApplicationLocalization.instance.requestAppointmentTitle,
  });

  protected override renderRow(service: Service) {
    return <ServiceCell model={this.presenter.cell(service)} />;
  }

  /**
   * The inherited content is the list itself, so the super call has to stay. The button comes
   * after it in a fragment and is no row of the list, so it doesn't scroll away with the services.
   */
  override renderContent() {
    return (
      <>
        {super.renderContent()}
        <FootButton
          model={this.appointmentButton}
          onPress={() => this.interactor.shouldRequestAppointment()}
        />
      </>
    );
  }
}
