import { PureComponent } from 'react';
import { Keyboard } from 'react-native';
import { Feed } from '@/data/models/Feed';
import type { Image } from '@/data/models/Image';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { operatingSystem } from '@/platform/operatingSystem';
import { pickDate, pickTime } from '@/platform/views/dateTimePicker';
import { TitleDateTimePickerView } from '@/ui/kit/forms/TitleDateTimePickerView';
import { TitleDateTimePickerViewCell } from '@/ui/kit/forms/TitleDateTimePickerViewCell';
import { capturedAt, withDateOf, withTimeOf } from './capturedAt';

/** When the fish was caught. iPhones open the calendar and the wheels within the row. */
export class MomentRow
  extends PureComponent<MomentRow.Props, MomentRow.State>
  implements TitleDateTimePickerViewCell.Delegate
{
  override readonly state: MomentRow.State = {};

  titleDateTimePickerViewCellOnPressDateText() {
    this.open('date');
  }

  titleDateTimePickerViewCellOnPressTimeText() {
    this.open('time');
  }

  titleDateTimePickerViewCellOnChangeDate(_: unknown, date: Date) {
    this.update(withDateOf(capturedAt(this.props), date));
  }

  titleDateTimePickerViewCellOnChangeTime(_: unknown, time: Date) {
    this.update(withTimeOf(capturedAt(this.props), time));
  }

  private open(picker: MomentRow.Picker) {
    Keyboard.dismiss();
    if (operatingSystem === 'ios') {
      this.setState(({ openPicker }) => ({
        openPicker: openPicker === picker ? undefined : picker,
      }));
    } else {
      void this.ask(picker);
    }
  }

  private async ask(picker: MomentRow.Picker) {
    const value = capturedAt(this.props);
    const answer = await (picker === 'date' ? pickDate({ value }) : pickTime({ value }));
    if (!answer) return;
    this.update(picker === 'date' ? withDateOf(value, answer) : withTimeOf(value, answer));
  }

  private update(moment: Date) {
    this.props.form.shouldUpdate('capturedAt', moment);
  }

  override render() {
    const { noMomentText } = this.props;
    const { openPicker } = this.state;
    const date = capturedAt(this.props);
    const { captureMomentTitle } = ApplicationLocalization.instance;
    const view = Object.assign(new TitleDateTimePickerView.Model(captureMomentTitle), {
      date,
      dateText: Feed.localizedCapturedAtDate(date) ?? noMomentText,
      timeText: Feed.localizedCapturedAtTime(date) ?? noMomentText,
      showDatePicker: openPicker === 'date',
      showTimePicker: openPicker === 'time',
    });
    return (
      <TitleDateTimePickerViewCell
        model={new TitleDateTimePickerViewCell.Model(view)}
        delegate={this}
      />
    );
  }
}

export namespace MomentRow {
  export type Picker = 'date' | 'time';

  export interface Props {
    form: { shouldUpdate(name: 'capturedAt', moment: Date): void };
    capturedAt: Date | undefined;
    openedAt: Date;
    images: Image[];
    noMomentText: string;
  }

  export interface State {
    openPicker?: Picker;
  }
}
