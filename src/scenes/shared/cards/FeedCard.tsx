import { CatchCell } from '@/ui/shared/cards/CatchCell';
import { PostCell } from '@/ui/shared/cards/PostCell';
import type { FeedCards } from './FeedCards';

/** The card of a catch or of a post. */
export function FeedCard({ model, ...card }: FeedCard.Props) {
  return model instanceof CatchCell.Model ? (
    <CatchCell model={model} {...card} />
  ) : (
    <PostCell model={model} {...card} />
  );
}

export namespace FeedCard {
  export interface Props extends Omit<PostCell['props'], 'model'> {
    model: FeedCards.Card;
  }
}
