/** How a user has left a card. The card's views write it. */
export class CardState {
  showFullDescription = false;
  selectedImage = 0;
}

/** An item shows the same in all lists of a screen, and comes back as it was left. */
export class CardStates {
  private readonly states = new Map<string | undefined, CardState>();

  of({ uuid }: { uuid?: string }): CardState {
    const state = this.states.get(uuid) ?? new CardState();
    this.states.set(uuid, state);
    return state;
  }
}
