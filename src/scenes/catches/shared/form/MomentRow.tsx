import { PureComponent } from 'react';
import { Keyboard } from 'react-native';
import { Feed } from '@/data/models/Feed';
import type { Image } from '@/data/models/Image';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { operatingSystem } from '@/platform/operatingSystem';
import { pickDate, pickTime } from '@/platform/views/dateTimePicker';
import { TitleDateTimePickerView } from '@/ui/kit/forms/TitleDateTimePickerView';
import { capturedAt, withDateOf, withTimeOf } from './capturedAt';

type Picker = TitleDateTimePickerView.Picker;

interface Props {
  form: { shouldUpdate(name: 'capturedAt', moment: Date): void };
  capturedAt: Date | undefined;
  openedAt: Date;
  images: Image[];
  noMomentText: string;
}

interface State {
  openPicker?: Picker;
}

/** When the fish was caught. iPhones open the calendar and the wheels within the row. */
export class MomentRow extends PureComponent<Props, State> {
  override readonly state: State = {};

  private readonly open = (picker: Picker) => {
    Keyboard.dismiss();
    if (operatingSystem === 'ios') {
      this.setState(({ openPicker }) => ({
        openPicker: openPicker === picker ? undefined : picker,
      }));
    } else {
      void this.ask(picker);
    }
  };

  private async ask(picker: Picker) {
    const value = capturedAt(this.props);
    const picked = await (picker === 'date' ? pickDate({ value }) : pickTime({ value }));
    if (picked) this.update(picker, picked);
  }

  private readonly update = (picker: Picker, picked: Date) => {
    const moment = capturedAt(this.props);
    const changed = picker === 'date' ? withDateOf(moment, picked) : withTimeOf(moment, picked);
    this.props.form.shouldUpdate('capturedAt', changed);
  };

  override render() {
    const { noMomentText } = this.props;
    const moment = capturedAt(this.props);
    return (
      <TitleDateTimePickerView
        title={ApplicationLocalization.instance.captureMomentTitle}
        moment={moment}
        dateText={Feed.localizedCapturedAtDate(moment) ?? noMomentText}
        timeText={Feed.localizedCapturedAtTime(moment) ?? noMomentText}
        openPicker={this.state.openPicker}
        onPress={this.open}
        onPick={this.update}
      />
    );
  }
}
