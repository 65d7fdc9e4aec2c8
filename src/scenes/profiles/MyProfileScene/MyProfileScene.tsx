import { StyleSheet, View } from 'react-native';
import { AnalyticsEvent } from '@/core/managers/AnalyticsEvent';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { DetailsView } from '@/scenes/shared/details/DetailsView';
import { OnceShown } from '@/scenes/shared/OnceShown';
import { TabScene } from '@/scenes/shared/TabScene';
import { NavigationView } from '@/ui/kit/navigation/NavigationView';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { ActionButtons } from '@/ui/shared/parts/ActionButtons';
import { CurrentLevelCell } from '@/ui/shared/rows/CurrentLevelCell';
import { RowGroup } from '@/ui/shared/rows/RowGroup';
import { OutlinedButton } from '../shared/OutlinedButton';
import { ProfileRows } from '../shared/ProfileRows';
import { MyProfileInteractor } from './MyProfileInteractor';
import { MyProfileLocalization } from './MyProfileLocalization';
import { MyProfileModels } from './MyProfileModels';
import { MyProfilePresenter } from './MyProfilePresenter';

const { ButtonName } = AnalyticsEvent;

/** The fourth tab: the signed-in user. */
export class MyProfileScene extends TabScene<MyProfileModels.Model> {
  static readonly Model = MyProfileModels.Model;

  protected override readonly interactor = new MyProfileInteractor(
    new MyProfilePresenter(this.props.model),
    this.router,
  );

  private readonly openLevel = () => this.interactor.shouldOpenBadges(ButtonName.cellUserLevel);

  private renderActions() {
    const { interactor } = this;
    const { editTitle, shareTitle } = ApplicationLocalization.instance;
    const { inviteFriendsTitle } = MyProfileLocalization.actions;
    const { shareImage } = ComponentsStyle.instance.followCell();
    return (
      <ActionButtons
        actions={[
          { title: inviteFriendsTitle, isMain: true, onPress: () => interactor.shouldInvite() },
          { title: editTitle, onPress: () => interactor.shouldEdit() },
          { title: shareTitle, image: shareImage, onPress: () => interactor.shouldShare() },
        ]}
      />
    );
  }

  private readonly renderRows = (rows: MyProfileModels.Rows) => (
    <ProfileRows rows={rows} interactor={this.interactor} actions={this.renderActions()}>
      <RowGroup title={MyProfileLocalization.instance.levelTitle}>
        <View>
          <CurrentLevelCell model={rows.level} onPress={this.openLevel} />
          <OutlinedButton
            title={MyProfileLocalization.actions.myBadgesTitle}
            onPress={() => this.interactor.shouldOpenBadges(ButtonName.cellMyBadges)}
          />
        </View>
      </RowGroup>
    </ProfileRows>
  );

  override render() {
    const { model } = this.props;
    return (
      <View style={styles.content}>
        <NavigationView
          model={model.navigationView}
          onPressTrailing={() => this.interactor.shouldOpenSettings()}
        />
        <OnceShown onShow={this.interactor.shouldShowStrips}>
          <DetailsView
            model={model.detailsView}
            interactor={this.interactor}
            renderRows={this.renderRows}
          />
        </OnceShown>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  content: { flex: 1 },
});
