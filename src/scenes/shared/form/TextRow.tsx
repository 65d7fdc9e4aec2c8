import { createRef, PureComponent, type RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { fill } from '@/core/helpers/fill';
import { PrimaryInputTextField } from '@/ui/kit/fields/PrimaryInputTextField';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';

/** A text of a form, with its title above it. */
export class TextRow<Name extends string> extends PureComponent<TextRow.Props<Name>> {
  private readonly field = createRef<PrimaryInputTextField>();

  focus() {
    this.field.current?.focus();
  }

  override render() {
    const { form, name, next, error, showCheck, ...settings } = this.props;
    const field = fill(new PrimaryInputTextField.Model(), {
      showTitle: true,
      returnKeyType: next ? 'next' : 'default',
      autoCapitalize: 'sentences',
      autoCorrect: false,
      spellCheck: false,
      ...settings,
      error,
      isAccepted: showCheck ? error === undefined : undefined,
    });
    return (
      <PrimaryInputTextField
        ref={this.field}
        model={field}
        onChangeText={(text) => form.shouldUpdate(name, text)}
        onSubmitEditing={() => next?.current?.focus()}
        style={styles.field}
      />
    );
  }
}

const styles = StyleSheet.create({
  field: { marginHorizontal: ApplicationConstraints.constant.x16 },
});

export namespace TextRow {
  type Settings = Pick<
    PrimaryInputTextField.Model,
    'keyboardType' | 'returnKeyType' | 'autoCapitalize' | 'isEnabled' | 'multiline'
  >;

  export interface Props<Name extends string> extends Partial<Settings> {
    form: Form<NoInfer<Name>>;
    /** Of the detail that the row shows. */
    name: Name;
    text: string | undefined;
    title: string;
    placeholder?: string;
    maxLength: number;
    /** Whether a mark says that the text will do. */
    showCheck?: boolean;
    /** What is wrong with the text. */
    error?: string;
    /** Where the return key leads. */
    next?: RefObject<{ focus(): void } | null>;
  }

  export interface Form<Name extends string> {
    shouldUpdate(name: Name, text: string): void;
  }
}
