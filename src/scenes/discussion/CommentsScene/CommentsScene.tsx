import { StyleSheet, View } from 'react-native';
import { SceneTag } from '@/core/SceneTag';
import type { Comment } from '@/data/models/Comment';
import { ListScene } from '@/scenes/shared/list/ListScene';
import { newBar } from '@/scenes/shared/PushedScene';
import { SeparatorCell } from '@/ui/kit/lists/SeparatorCell';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { CommentCell } from '@/ui/shared/comments/CommentCell';
import { CommentInputView } from '@/ui/shared/comments/CommentInputView';
import { FirstCommentButton } from '@/ui/shared/comments/FirstCommentButton';
import { CommentsInteractor } from './CommentsInteractor';
import { CommentsLocalization } from './CommentsLocalization';
import { CommentsModels } from './CommentsModels';
import { CommentsPresenter } from './CommentsPresenter';

/** What people say to each other about a catch or post. */
export class CommentsScene extends ListScene<
  SceneTag.CommentsScene,
  Comment,
  CommentsModels.Model
> {
  static readonly TAG = SceneTag.CommentsScene;
  static readonly Model = CommentsModels.Model;

  protected readonly bar = newBar(CommentsLocalization.instance.title);
  private readonly presenter = new CommentsPresenter(this.props.model);
  protected readonly interactor = new CommentsInteractor(
    this.props.route.params,
    this.presenter,
    this.router,
  );
  private readonly openAuthor = (id?: string) => this.interactor.shouldOpenAuthor(id);
  private readonly showMore = (id?: string) => this.interactor.shouldShowMore(id);

  protected override renderCell(comment: Comment) {
    return (
      <>
        <SeparatorCell />
        <CommentCell
          model={this.presenter.cell(comment)}
          onPressAuthor={this.openAuthor}
          onPressMore={this.showMore}
        />
      </>
    );
  }

  protected override renderEmptyState() {
    return (
      <View style={styles.emptyState}>
        <FirstCommentButton
          title={CommentsLocalization.instance.noCommentsText}
          onPress={() => this.props.model.input.viewInterface?.focus()}
        />
      </View>
    );
  }

  override renderContent() {
    return (
      <>
        {super.renderContent()}
        <SeparatorCell />
        <CommentInputView
          model={this.props.model.input}
          onChangeText={(text) => this.interactor.shouldUpdateText(text)}
          onPressSend={() => this.interactor.shouldSend()}
        />
      </>
    );
  }
}

const styles = StyleSheet.create({
  emptyState: {
    flex: 1,
    justifyContent: 'flex-end',
    paddingBottom: ApplicationConstraints.constant.x8,
  },
});
