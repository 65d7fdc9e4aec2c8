import { ApplicationLimits } from '@/core/ApplicationLimits';
import { fill } from '@/core/helpers/fill';
import { generateUuid } from '@/core/helpers/identifiers';
import type { SceneTag } from '@/core/SceneTag';
import { Comment } from '@/data/models/Comment';
import { Feed } from '@/data/models/Feed';
import { Report } from '@/data/models/Report';
import { User } from '@/data/models/User';
import type { RouteParameters } from '@/navigation/RouteParameters';
import type { SceneRouter } from '@/navigation/SceneRouter';
import type { HeldList } from '@/scenes/shared/list/HeldList';
import { Work } from '@/scenes/shared/Work';
import { RemarksInteractor } from '../shared/RemarksInteractor';
import type { CommentsPresenter } from './CommentsPresenter';
import { CommentsWorker } from './CommentsWorker';
import { ownComments } from './ownComments';

export class CommentsInteractor extends RemarksInteractor<Comment, CommentsPresenter> {
  private readonly worker = new CommentsWorker();
  private readonly sending = new Work(this.router);
  private text = '';
  /** Sent, but not in the thread yet. Sent again, it stays the same comment. */
  private sentComment: Comment | undefined;

  constructor(
    private readonly commented: RouteParameters[SceneTag.CommentsScene],
    presenter: CommentsPresenter,
    router: SceneRouter,
  ) {
    super(presenter, router, ownComments, Report.Reason.Type.comment);
  }

  protected override newLists() {
    const comments = this.worker.commentsOf(this.commented);
    return [this.hold(comments, ApplicationLimits.PaginationLimit.comments)] as const;
  }

  /** What is being sent stays as it is, in a field that is still enabled: the keyboard stays, too. */
  shouldUpdateText(text: string) {
    if (this.sending.isBusy && this.sentComment) return;
    this.changeText(text);
  }

  private changeText(text: string) {
    this.text = text;
    this.presenter.presentText(text);
  }

  shouldSend() {
    if (this.text === '') return;
    void this.sending.do(
      () => this.send(),
      (isSending) => this.presenter.presentSending(isSending),
    );
  }

  private async send() {
    const comment = this.newComment();
    this.sentComment = comment;
    await this.sending.save(comment.uuid ?? '', () => this.worker.addComment(comment));
    return () => {
      this.shownList.add(comment);
      this.commentDidArrive();
    };
  }

  /** An answer stands below its question, also when the phone's clock is slow. */
  private newComment(): Comment {
    const newestTime = this.shownList.items[0]?.createdAt?.getTime() ?? 0;
    const date = new Date(Math.max(Date.now(), newestTime + 1));
    const { id, type } = this.commented;
    return fill(new Comment(), {
      uuid: this.sentComment?.uuid ?? generateUuid(),
      createdAt: date,
      updatedAt: date,
      text: this.text,
      user: User.currentUser,
      feed: fill(new Feed(), { uuid: id, type }),
    });
  }

  /** The thread may show the comment although its answer was lost. */
  override listDidChange(list: HeldList<Comment>) {
    super.listDidChange(list);
    const { sentComment } = this;
    if (sentComment && this.find(sentComment.uuid)?.text === sentComment.text) {
      this.commentDidArrive();
    }
  }

  private commentDidArrive() {
    if (!this.sentComment) return;
    const { text } = this.sentComment;
    this.sentComment = undefined;
    // What was typed since a failure stays.
    if (this.text === text) this.changeText('');
    this.presenter.presentNewestComment();
  }
}
