import { StyleSheet } from 'react-native';
import { fill } from '@/core/helpers/fill';
import { SceneTag } from '@/core/SceneTag';
import type { User } from '@/data/models/User';
import { PeopleScene } from '@/scenes/shared/people/PeopleScene';
import { newBar } from '@/scenes/shared/PushedScene';
import { PrimaryLargeButton } from '@/ui/kit/buttons/PrimaryLargeButton';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { RowGroup } from '@/ui/shared/rows/RowGroup';
import { UserCell } from '@/ui/shared/rows/UserCell';
import { LeaderboardInteractor } from './LeaderboardInteractor';
import { LeaderboardLocalization } from './LeaderboardLocalization';
import { LeaderboardModels } from './LeaderboardModels';
import { LeaderboardPresenter } from './LeaderboardPresenter';

const { title, searchLabel } = LeaderboardLocalization.instance;

/** Everybody, by their points. */
export class LeaderboardScene extends PeopleScene<
  SceneTag.LeaderboardScene,
  User,
  LeaderboardModels.Model
> {
  static readonly TAG = SceneTag.LeaderboardScene;
  static readonly Model = LeaderboardModels.Model;

  protected readonly bar = fill(newBar(title), {
    showTrailingButton: true,
    trailingButtonImage: ApplicationStyle.images.searchIcon,
    trailingButtonImageTintColor: ApplicationStyle.colors.primaryDarker,
    trailingButtonAccessibilityLabel: searchLabel,
  });
  protected readonly presenter = new LeaderboardPresenter(this.props.model);
  protected readonly interactor = new LeaderboardInteractor(this.presenter, this.router);

  protected override onPressTrailingButton() {
    this.interactor.shouldNavigateToSearchUsers();
  }

  override renderContent() {
    const { ownRow, footerButton } = this.props.model;
    return (
      <>
        {super.renderContent()}
        <RowGroup>
          <UserCell model={ownRow} />
        </RowGroup>
        <PrimaryLargeButton
          model={footerButton}
          onPress={() => this.router.navigateToMyBadges()}
          style={styles.button}
        />
      </>
    );
  }
}

const styles = StyleSheet.create({
  button: { margin: ApplicationConstraints.constant.x16 },
});
