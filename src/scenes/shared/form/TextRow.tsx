import { createRef, PureComponent, type RefObject } from 'react';
import { FormFieldState } from '@/ui/kit/fields/FormFieldModel';
import { PrimaryInputTextField } from '@/ui/kit/fields/PrimaryInputTextField';
import { PrimaryInputTextFieldCell } from '@/ui/kit/fields/PrimaryInputTextFieldCell';

/** A text of a form, with its title above it. */
export class TextRow<Name extends string>
  extends PureComponent<TextRow.Props<Name>>
  implements PrimaryInputTextFieldCell.Delegate<Name>
{
  private readonly cell = createRef<PrimaryInputTextFieldCell<Name>>();

  focus() {
    this.cell.current?.focusKeyboard();
  }

  primaryInputTextFieldCellOnChangeText(_: unknown, text: string, name: Name) {
    this.props.form.shouldUpdate(name, text);
  }

  primaryInputTextFieldCellOnSubmitEditing() {
    this.props.next?.current?.focus();
  }

  override render() {
    const { form: _form, name, next, error, ...settings } = this.props;
    const state = error === undefined ? FormFieldState.normal : FormFieldState.error;
    const field = Object.assign(
      new PrimaryInputTextField.Model(),
      {
        showTitle: true,
        showCheck: false,
        returnKeyType: next ? 'next' : 'default',
        autoCapitalize: 'sentences',
        autoCorrect: false,
        spellCheck: false,
      } as const,
      settings,
      { error, state, checkState: state },
    );
    return (
      <PrimaryInputTextFieldCell
        ref={this.cell}
        model={new PrimaryInputTextFieldCell.Model(field, name)}
        delegate={this}
      />
    );
  }
}

export namespace TextRow {
  type Settings = Pick<
    PrimaryInputTextField.Model,
    'keyboardType' | 'returnKeyType' | 'autoCapitalize' | 'isEnabled' | 'showCheck' | 'multiline'
  >;

  export interface Props<Name extends string> extends Partial<Settings> {
    form: Form<NoInfer<Name>>;
    /** Of the detail that the row shows. */
    name: Name;
    text: string | undefined;
    title: string;
    placeholder?: string;
    maxLength: number;
    /** What is wrong with the text. */
    error?: string;
    /** Where the return key leads. */
    next?: RefObject<{ focus(): void } | null>;
  }

  export interface Form<Name extends string> {
    shouldUpdate(name: Name, text: string): void;
  }
}
