import { PureComponent } from 'react';
import { TitleSwitchView } from '@/ui/kit/forms/TitleSwitchView';
import { TitleSwitchViewCell } from '@/ui/kit/forms/TitleSwitchViewCell';

/** The switch for the best fish so far. */
export class RecordRow
  extends PureComponent<RecordRow.Props>
  implements TitleSwitchViewCell.Delegate
{
  titleSwitchViewCellOnValueChanged(_: unknown, value: boolean) {
    this.props.form.shouldUpdate('isPersonalRecord', value);
  }

  override render() {
    const { title, isPersonalRecord } = this.props;
    const view = Object.assign(new TitleSwitchView.Model(title), { isEnabled: isPersonalRecord });
    return <TitleSwitchViewCell model={new TitleSwitchViewCell.Model(view, 0)} delegate={this} />;
  }
}

export namespace RecordRow {
  export interface Props {
    form: { shouldUpdate(name: 'isPersonalRecord', value: boolean): void };
    title: string;
    isPersonalRecord: boolean;
  }
}
