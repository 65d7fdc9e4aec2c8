import type { ReactNode } from 'react';
import { AnalyticsEvent } from '@/core/managers/AnalyticsEvent';
import type { SceneTag } from '@/core/SceneTag';
import { FeedCard } from '@/scenes/shared/cards/FeedCard';
import { TextDisclosureCell } from '@/ui/kit/lists/TextDisclosureCell';
import { CommentCell } from '@/ui/shared/comments/CommentCell';
import { CommentInputView } from '@/ui/shared/comments/CommentInputView';
import { FirstCommentButton } from '@/ui/shared/comments/FirstCommentButton';
import { TitleMapView } from '@/ui/shared/maps/TitleMapView';
import { RowGroup } from '@/ui/shared/rows/RowGroup';
import { DetailsScene } from './DetailsScene';
import type { FeedDetailsInteractor } from './FeedDetailsInteractor';
import type { FeedDetailsPresenter } from './FeedDetailsPresenter';

const { ButtonName } = AnalyticsEvent;

/** The page of a catch or post. */
export abstract class FeedDetailsScene<
  Tag extends SceneTag,
  Rows extends FeedDetailsPresenter.Rows = FeedDetailsPresenter.Rows,
> extends DetailsScene<Tag, Rows> {
  protected abstract override readonly interactor: FeedDetailsInteractor;

  /** What there is to tell of it before its place. */
  protected renderFacts?(rows: Rows): ReactNode;

  private readonly handleAction: FeedCard.Props['onAction'] = (action, _, image) =>
    this.interactor.shouldHandleAction(action, image);

  private readonly openMap = () => this.interactor.shouldHandleMapAction();

  private tellOfComments(button: AnalyticsEvent.ButtonName) {
    return () => this.interactor.shouldHandleCommentsAction(button);
  }

  private readonly openLastComment = this.tellOfComments(ButtonName.cellCommentDetails);
  private readonly openCommentInput = this.tellOfComments(ButtonName.cellCommentInput);
  private readonly openAllComments = this.tellOfComments(ButtonName.cellReadAllComments);
  private readonly openFirstComment = this.tellOfComments(ButtonName.cellAddComment);

  protected override renderRows(rows: Rows) {
    const { lastComment, readComments, commentInput, noComments } = rows;
    return (
      <>
        <RowGroup>
          <FeedCard model={rows.card} onAction={this.handleAction} />
        </RowGroup>
        {this.renderFacts?.(rows)}
        {rows.map && (
          <RowGroup>
            <TitleMapView model={rows.map} onPress={this.openMap} />
          </RowGroup>
        )}
        <RowGroup>
          {lastComment && <CommentCell model={lastComment} onPress={this.openLastComment} />}
          {readComments && (
            <TextDisclosureCell model={readComments} onPress={this.openAllComments} />
          )}
          {commentInput && (
            <CommentInputView model={commentInput} onPress={this.openCommentInput} />
          )}
          {noComments && <FirstCommentButton title={noComments} onPress={this.openFirstComment} />}
        </RowGroup>
      </>
    );
  }
}
