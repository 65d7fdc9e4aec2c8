import { PureComponent } from 'react';
import { TitleInputView } from '@/ui/kit/forms/TitleInputView';
import { TitleInputViewCell } from '@/ui/kit/forms/TitleInputViewCell';

/** A measure of the fish, kept as it is typed. */
export class NumberRow<Name extends string>
  extends PureComponent<NumberRow.Props<Name>>
  implements TitleInputViewCell.Delegate<Name>
{
  titleInputViewCellOnChangeText(_: unknown, text: string, name: Name) {
    this.props.form.shouldUpdate(name, text);
  }

  override render() {
    const { name, title, text, placeholder, unit } = this.props;
    const view = Object.assign(new TitleInputView.Model(), {
      title,
      input: text ?? '',
      placeholder,
      accessory: unit,
      keyboardType: 'decimal-pad',
      returnKeyType: 'next',
      autoCapitalize: 'none',
      autoCorrect: false,
      spellCheck: false,
    } as const);
    return <TitleInputViewCell model={new TitleInputViewCell.Model(view, name)} delegate={this} />;
  }
}

export namespace NumberRow {
  export interface Props<Name extends string> {
    form: { shouldUpdate(name: NoInfer<Name>, text: string): void };
    /** Of the detail that the row shows. */
    name: Name;
    text: string | undefined;
    title: string;
    placeholder: string;
    unit: string;
  }
}
