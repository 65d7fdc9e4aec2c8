import { OperationError } from '@/core/OperationError';
import { Comment } from '@/data/models/Comment';
import { parseComment } from '@/data/models/CommentParser';
import { deleteDocument, setDocument } from '@/platform/cloud/documents';
import { BaseService } from '../shared/BaseService';
import { Collection } from '../shared/Collection';
import { feedDocument, writtenFields } from '../shared/documentMaps';
import { feedList, feedPath } from '../shared/feedList';
import { LiveList } from '../shared/LiveList';
import { memoryStub } from '../shared/memoryStub';
import { sendAbout } from '../shared/sendAbout';

/** Writes comments to a list of all, from which the backend copies them to what they are about. */
export class CommentService extends BaseService {
  protected readonly name = 'CommentService';

  readonly comments = new LiveList(this, 'Comments', parseComment, feedList(Collection.comments));

  addComment(comment: Comment): Promise<Comment> {
    return this.ask('addComment', memoryStub(Comment), async () => {
      const { uuid, text = null, feed } = comment;
      if (!uuid) throw OperationError.objectNoId;
      const fields = { ...writtenFields(comment), text, feed: feedDocument(feed) };
      await sendAbout(feed && feedPath(feed), () =>
        setDocument(`${Collection.comments}/${uuid}`, fields),
      );
      return comment;
    });
  }

  deleteComment(id: string): Promise<void> {
    return this.ask('deleteComment', undefined, () =>
      deleteDocument(`${Collection.comments}/${id}`),
    );
  }
}
