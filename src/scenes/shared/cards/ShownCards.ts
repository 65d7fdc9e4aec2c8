import type { CardModel } from '@/ui/shared/cards/CardModel';
import { type CardState, CardStates } from './CardStates';

/** Cards stay as the user has left them, however often they are made anew. */
export abstract class ShownCards<Item extends { uuid?: string }, Card extends CardModel> {
  private readonly states = new CardStates();

  constructor(
    /** The card that is on the screen, if there is one. */
    private readonly shownCard: (item: Item) => Card | undefined,
  ) {}

  protected stateOf(item: Item): CardState {
    return this.states.of(item);
  }

  presentFullDescription(item: Item) {
    this.stateOf(item).showFullDescription = true;
    const description = this.shownCard(item)?.description;
    if (!description) return;
    description.showFullText = true;
    description.viewInterface?.reload();
  }

  presentSelectedImage(item: Item, index: number) {
    this.stateOf(item).selectedImage = index;
    const images = this.shownCard(item)?.images;
    if (!images) return;
    images.selectedImage = index;
    images.viewInterface?.reload();
  }
}
