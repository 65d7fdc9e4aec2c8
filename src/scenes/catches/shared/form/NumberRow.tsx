import { PureComponent } from 'react';
import { TitleInputView } from '@/ui/kit/forms/TitleInputView';

interface Props<Name extends string> {
  form: { shouldUpdate(name: NoInfer<Name>, text: string): void };
  /** Of the detail that the row shows. */
  name: Name;
  text: string | undefined;
  title: string;
  placeholder: string;
  unit: string;
}

/** A measure of the fish, kept as it is typed. */
export class NumberRow<Name extends string> extends PureComponent<Props<Name>> {
  override render() {
    const { form, name, text = '', ...texts } = this.props;
    return (
      <TitleInputView
        {...texts}
        text={text}
        onChangeText={(typed) => form.shouldUpdate(name, typed)}
      />
    );
  }
}
