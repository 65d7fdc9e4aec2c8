import { StyleSheet, View } from 'react-native';
import { SceneTag } from '@/core/SceneTag';
import { newBar, PushedScene } from '@/scenes/shared/PushedScene';
import { TextDisclosureCell } from '@/ui/kit/lists/TextDisclosureCell';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { TextView } from '@/ui/kit/text/TextView';
import { RowGroup } from '@/ui/shared/rows/RowGroup';
import { RowsPage } from '@/ui/shared/rows/RowsPage';
import type { UserSettingsRow } from './userSettingsGroups';
import { UserSettingsInteractor } from './UserSettingsInteractor';
import { UserSettingsLocalization } from './UserSettingsLocalization';
import { UserSettingsModels } from './UserSettingsModels';
import { UserSettingsPresenter } from './UserSettingsPresenter';
import { versions } from './versions';

const { title, aboutSectionTitle, aboutVersion } = UserSettingsLocalization.instance;

/** Whatever concerns the app and the user's account as a whole. */
export class UserSettingsScene extends PushedScene<
  SceneTag.UserSettingsScene,
  UserSettingsModels.Model
> {
  static readonly TAG = SceneTag.UserSettingsScene;
  static readonly Model = UserSettingsModels.Model;

  protected readonly bar = newBar(title);
  protected readonly interactor = new UserSettingsInteractor(
    new UserSettingsPresenter(this.props.model),
    this.router,
  );

  private readonly open = (row: UserSettingsRow) => this.interactor.shouldHandleAction(row);

  override renderContent() {
    return (
      <RowsPage>
        {this.props.model.groups.map((group) => (
          <RowGroup key={group.title} title={group.title}>
            {group.rows.map((row) => (
              <TextDisclosureCell key={row.text} model={row} onPress={this.open} />
            ))}
          </RowGroup>
        ))}
        <RowGroup title={aboutSectionTitle}>
          <View style={styles.about}>
            <TextView style={ComponentsStyle.instance.textDisclosureCell().textStyle}>
              {aboutVersion(...versions())}
            </TextView>
          </View>
        </RowGroup>
      </RowsPage>
    );
  }
}

const styles = StyleSheet.create({
  about: {
    justifyContent: 'center',
    minHeight: ApplicationConstraints.constant.x44,
    paddingHorizontal: ApplicationConstraints.constant.x16,
    paddingVertical: ApplicationConstraints.constant.x8,
  },
});
