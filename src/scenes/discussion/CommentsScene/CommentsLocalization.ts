import { localizedTexts } from '@/localization/localizedTexts';

export class CommentsLocalization {
  static readonly instance = localizedTexts({
    title: 'Comments.scene.title',
    noMoreItemsText: 'Comments.scene.no.more.items.text',
    commentInputPlaceholder: 'Comments.scene.comment.input.placeholder',
    noCommentsText: 'Comments.scene.no.comments.text',
  });
}
