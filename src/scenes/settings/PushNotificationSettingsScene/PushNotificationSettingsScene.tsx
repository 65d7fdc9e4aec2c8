import { SceneTag } from '@/core/SceneTag';
import { SceneRouter } from '@/navigation/SceneRouter';
import { newBar, PushedScene } from '@/scenes/shared/PushedScene';
import { TitleSwitchViewCell } from '@/ui/kit/forms/TitleSwitchViewCell';
import { belowBar } from '@/ui/shared/rows/belowBar';
import { RowGroup } from '@/ui/shared/rows/RowGroup';
import { RowsPage } from '@/ui/shared/rows/RowsPage';
import { PushNotificationSettingsInteractor } from './PushNotificationSettingsInteractor';
import { PushNotificationSettingsLocalization } from './PushNotificationSettingsLocalization';
import { PushNotificationSettingsModels } from './PushNotificationSettingsModels';
import { PushNotificationSettingsPresenter } from './PushNotificationSettingsPresenter';

/** Which news are sent to the user's phones. */
export class PushNotificationSettingsScene
  extends PushedScene<SceneTag.PushNotificationSettingsScene, PushNotificationSettingsModels.Model>
  implements TitleSwitchViewCell.Delegate<PushNotificationSettingsModels.Type>
{
  static readonly TAG = SceneTag.PushNotificationSettingsScene;
  static readonly Model = PushNotificationSettingsModels.Model;

  protected readonly bar = newBar(PushNotificationSettingsLocalization.instance.title);
  protected readonly router = new SceneRouter(this);
  protected readonly interactor = new PushNotificationSettingsInteractor(
    new PushNotificationSettingsPresenter(this.props.model),
    this.router,
  );

  titleSwitchViewCellOnValueChanged(
    _: unknown,
    value: boolean,
    type: PushNotificationSettingsModels.Type,
  ) {
    this.interactor.shouldUpdate(type, value);
  }

  override renderContent() {
    return (
      <RowsPage>
        <RowGroup style={belowBar}>
          {this.props.model.rows.map((row) => (
            <TitleSwitchViewCell key={row.type.value} model={row} delegate={this} />
          ))}
        </RowGroup>
      </RowsPage>
    );
  }
}
