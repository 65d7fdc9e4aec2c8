import { SceneTag } from '@/core/SceneTag';
import { ListView } from '@/scenes/shared/list/ListView';
import { newBar, PushedScene } from '@/scenes/shared/PushedScene';
import { TabView } from '@/ui/kit/buttons/TabView';
import { EmptyListText } from '@/ui/kit/lists/EmptyListText';
import { UnderlinedRow } from '@/ui/kit/lists/UnderlinedRow';
import { UserCell } from '@/ui/shared/rows/UserCell';
import { WaterNameCell } from '@/ui/shared/rows/WaterNameCell';
import { FollowingInteractor } from './FollowingInteractor';
import { FollowingLocalization } from './FollowingLocalization';
import { FollowingModels } from './FollowingModels';
import { FollowingPresenter } from './FollowingPresenter';

/** Whom and which waters somebody follows. */
export class FollowingScene extends PushedScene<SceneTag.FollowingScene, FollowingModels.Model> {
  static readonly TAG = SceneTag.FollowingScene;
  static readonly Model = FollowingModels.Model;

  protected readonly bar = newBar(FollowingLocalization.instance.title);
  private readonly presenter = new FollowingPresenter(this.props.model);
  protected readonly interactor = new FollowingInteractor(
    this.props.route.params.id,
    this.presenter,
    this.router,
  );

  private readonly openUser = (id: string) => this.router.navigateToUserProfile(id);
  private readonly openWater = (id: string) => this.router.navigateToFishingWaterDetails(id);

  private readonly renderCell = (followed: FollowingModels.Followed) => {
    const model = this.presenter.cell(followed);
    return (
      <UnderlinedRow>
        {model instanceof UserCell.Model ? (
          <UserCell model={model} onPress={this.openUser} />
        ) : (
          <WaterNameCell model={model} onPress={this.openWater} />
        )}
      </UnderlinedRow>
    );
  };

  override renderContent() {
    const { tabView, listView } = this.props.model;
    return (
      <>
        <TabView model={tabView} onPressTab={(tab) => this.interactor.shouldSelectTab(tab)} />
        <ListView
          model={listView}
          interactor={this.interactor}
          renderCell={this.renderCell}
          renderEmptyState={() => <EmptyListText>{this.presenter.noItemsText}</EmptyListText>}
        />
      </>
    );
  }
}
