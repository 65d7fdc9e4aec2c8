import { PureComponent } from 'react';
import { fill } from '@/core/helpers/fill';
import { TitleSwitchView } from '@/ui/kit/forms/TitleSwitchView';

interface Props {
  form: { shouldUpdate(name: 'isPersonalRecord', value: boolean): void };
  title: string;
  isPersonalRecord: boolean;
}

/** The switch for the best fish so far. */
export class RecordRow extends PureComponent<Props> {
  override render() {
    const { form, title, isPersonalRecord } = this.props;
    return (
      <TitleSwitchView
        model={fill(new TitleSwitchView.Model(title), { isEnabled: isPersonalRecord })}
        onValueChange={(value) => form.shouldUpdate('isPersonalRecord', value)}
      />
    );
  }
}
