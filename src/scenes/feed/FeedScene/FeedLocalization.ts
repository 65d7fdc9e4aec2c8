/*
 * Maps the feed's texts to their localization keys once, when the module loads, so that models,
 * views and presenter read one shared instance.
 */
import { localizedTexts } from '@/localization/localizedTexts';

export class FeedLocalization {
  static readonly instance = localizedTexts({
    allTitle: 'Feed.scene.all.title',
    followingTitle: 'Feed.scene.following.title',
    activeUsersTitle: 'Feed.scene.active.users.title',
    noMoreItemsText: 'Feed.scene.no.more.items.text',
    newCatchAddedText: 'Feed.scene.new.catch.added.text',
    newPostAddedText: 'Feed.scene.new.post.added.text',
    floatingButtonText: 'Feed.scene.floating.button.text',
  });
}
