import { OwnCardsInteractor } from '@/scenes/shared/cards/OwnCardsInteractor';
import { userPosts } from '@/scenes/shared/cards/postSources';

export class MyPostsInteractor extends OwnCardsInteractor {
  protected override newLists() {
    return [this.holdCards(userPosts(this.userId))] as const;
  }
}
