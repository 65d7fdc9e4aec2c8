import { SceneTag } from '@/core/SceneTag';
import { newBar, PushedScene } from '@/scenes/shared/PushedScene';
import { TitleSwitchView } from '@/ui/kit/forms/TitleSwitchView';
import { belowBar } from '@/ui/shared/rows/belowBar';
import { RowGroup } from '@/ui/shared/rows/RowGroup';
import { RowsPage } from '@/ui/shared/rows/RowsPage';
import { PushNotificationSettingsInteractor } from './PushNotificationSettingsInteractor';
import { PushNotificationSettingsLocalization } from './PushNotificationSettingsLocalization';
import { PushNotificationSettingsModels } from './PushNotificationSettingsModels';
import { PushNotificationSettingsPresenter } from './PushNotificationSettingsPresenter';

/** Which news are sent to the user's phones. */
export class PushNotificationSettingsScene extends PushedScene<
  SceneTag.PushNotificationSettingsScene,
  PushNotificationSettingsModels.Model
> {
  static readonly TAG = SceneTag.PushNotificationSettingsScene;
  static readonly Model = PushNotificationSettingsModels.Model;

  protected readonly bar = newBar(PushNotificationSettingsLocalization.instance.title);
  protected readonly interactor = new PushNotificationSettingsInteractor(
    this.props.model.rows,
    new PushNotificationSettingsPresenter(),
    this.router,
  );

  override renderContent() {
    return (
      <RowsPage>
        <RowGroup style={belowBar}>
          {this.props.model.rows.map((row) => (
            <TitleSwitchView
              key={row.type}
              model={row.view}
              onValueChange={(value) => this.interactor.shouldUpdate(row, value)}
            />
          ))}
        </RowGroup>
      </RowsPage>
    );
  }
}
