import { localizedTexts } from '@/localization/localizedTexts';

export type FeedDetailsTexts = ReturnType<typeof feedDetailsTexts>;

/** What the pages of catches and of posts say, each in words of its own. */
export function feedDetailsTexts(key: 'Catch.details.scene' | 'Post.details.scene') {
  return localizedTexts({
    title: `${key}.title`,
    readAllCommentsText: `${key}.read.all.comments.text`,
    commentInputPlaceholder: `${key}.comment.input.placeholder`,
    noCommentsText: `${key}.no.comments.text`,
  });
}
