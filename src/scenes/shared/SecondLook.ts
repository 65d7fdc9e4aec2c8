import type { Lifetime } from '@/core/Lifetime';
import { SecondTry } from './SecondTry';

/** What has become of a change whose answer was lost: it is found out once the line is back. */
export class SecondLook<Truth> {
  private readonly secondTry: SecondTry;
  /** On its way, unless something newer is known. */
  private answer: Promise<Truth> | undefined;

  constructor(
    lifetime: Lifetime,
    private readonly ask: () => Promise<Truth>,
    private readonly onAnswer: (truth: Truth) => void,
  ) {
    this.secondTry = new SecondTry(lifetime);
  }

  wait() {
    this.answer = undefined;
    this.secondTry.wait(() => void this.look());
  }

  /** Something newer is known. */
  forget() {
    this.answer = undefined;
    this.secondTry.forget();
  }

  /** Now, and again once the line is back. */
  async look() {
    const answer = this.ask();
    this.answer = answer;
    const goOn = await answer.then(
      (truth) => () => this.onAnswer(truth),
      () => () => this.wait(),
    );
    if (this.answer === answer) goOn();
  }
}
