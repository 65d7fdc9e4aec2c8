import type { Lifetime } from '@/core/Lifetime';

/**
 * The way back to the screen that asked. It travels in the parameters of the one that answers, which
 * are compared and checked as plain data: what is private here isn't seen there.
 */
export class Reply<Answer> {
  readonly #asker: Lifetime;
  readonly #onAnswer: (answer: Answer) => void;

  constructor(asker: Lifetime, onAnswer: (answer: Answer) => void) {
    this.#asker = asker;
    this.#onAnswer = onAnswer;
  }

  /** Reaches nobody once the asking screen has closed. */
  send(answer: Answer) {
    if (!this.#asker.hasEnded) this.#onAnswer(answer);
  }
}
