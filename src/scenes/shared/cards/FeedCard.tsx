import type { StyleProp, ViewStyle } from 'react-native';
import { CatchCell } from '@/ui/shared/cards/CatchCell';
import { PostCell } from '@/ui/shared/cards/PostCell';
import type { CardTaps } from './CardTaps';
import type { FeedCards } from './FeedCards';

interface Props {
  model: FeedCards.Card;
  delegate: CardTaps;
  style?: StyleProp<ViewStyle>;
}

/** The card of a catch or of a post. */
export function FeedCard({ model, ...card }: Props) {
  return model instanceof CatchCell.Model ? (
    <CatchCell model={model} {...card} />
  ) : (
    <PostCell model={model} {...card} />
  );
}
