import { SceneTag } from '@/core/SceneTag';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { DetailsScene } from '@/scenes/shared/details/DetailsScene';
import { FollowCell } from '@/ui/shared/rows/FollowCell';
import { RowGroup } from '@/ui/shared/rows/RowGroup';
import { OutlinedButton } from '../shared/OutlinedButton';
import { ProfileRows } from '../shared/ProfileRows';
import { UserProfileInteractor } from './UserProfileInteractor';
import { UserProfileLevelCell } from './UserProfileLevelCell';
import { UserProfileLocalization } from './UserProfileLocalization';
import { UserProfileModels } from './UserProfileModels';
import { UserProfilePresenter } from './UserProfilePresenter';

/** Somebody else: what they have achieved, and whether one wants to hear more of them. */
export class UserProfileScene extends DetailsScene<
  SceneTag.UserProfileScene,
  UserProfileModels.Rows,
  UserProfileModels.Model
> {
  static readonly TAG = SceneTag.UserProfileScene;
  static readonly Model = UserProfileModels.Model;

  protected readonly bar = this.props.model.navigationView;
  protected override readonly interactor = new UserProfileInteractor(
    this.props.route.params.userId,
    new UserProfilePresenter(this.props.model),
    this.router,
  );

  private renderActions({ follow, unblock }: UserProfileModels.Rows) {
    if (follow) {
      return (
        <FollowCell
          model={follow}
          onPressFollow={() => this.interactor.shouldFollow()}
          onPressShare={() => this.interactor.shouldShare()}
        />
      );
    }
    return (
      <OutlinedButton
        title={ApplicationLocalization.instance.unblockTitle}
        isLoading={unblock?.isLoading}
        onPress={() => this.interactor.shouldBlock()}
      />
    );
  }

  protected override renderRows(rows: UserProfileModels.Rows) {
    return (
      <ProfileRows rows={rows} interactor={this.interactor} actions={this.renderActions(rows)}>
        {rows.level && (
          <RowGroup title={UserProfileLocalization.instance.levelTitle}>
            <UserProfileLevelCell level={rows.level} />
          </RowGroup>
        )}
      </ProfileRows>
    );
  }
}
