import { fill } from '@/core/helpers/fill';
import { ChoiceCell } from '@/scenes/shared/choice/ChoiceCell';

/** A few options, which are always the same. */
export class OptionsModel<Type> {
  /** In their order on the screen. */
  readonly options: readonly OptionsModel.Option<Type>[];

  constructor(titles: readonly (readonly [type: Type, title: string])[]) {
    this.options = titles.map(([type, title]) => {
      const cell = fill(new ChoiceCell.Model(), { title });
      return { type, cell };
    });
  }
}

export namespace OptionsModel {
  export interface Option<Type> {
    type: Type;
    cell: ChoiceCell.Model;
  }
}
