import { StyleSheet, View } from 'react-native';
import { operatingSystem } from '@/platform/operatingSystem';
import { InlineDateTimePicker } from '@/platform/views/dateTimePicker';
import { ModelView } from '../base/ModelView';
import { TouchableView } from '../base/TouchableView';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { TextView } from '../text/TextView';

const { constant } = ApplicationConstraints;

/** A title with a date and a time. An iPhone's pickers show under it; Android opens dialogs. */
export class TitleDateTimePickerView extends ModelView<
  TitleDateTimePickerView,
  TitleDateTimePickerView.Props
> {
  private readonly style = ComponentsStyle.instance.titleDateTimePickerView();

  private renderBox(text: string | undefined, onPress: () => void) {
    return (
      <TouchableView
        accessibilityLabel={text}
        onPress={onPress}
        style={[
          styles.box,
          text?.includes(' ') && styles.shrinking,
          {
            borderColor: this.style.textContainerViewBorderColor,
            borderWidth: this.style.textContainerViewBorderWidth,
            borderRadius: this.style.textContainerViewBorderRadius,
          },
        ]}
      >
        <TextView style={this.style.valueStyle}>{text}</TextView>
      </TouchableView>
    );
  }

  private renderPicker() {
    const { model, delegate } = this.props;
    if (operatingSystem !== 'ios' || !model.date) return null;
    if (model.showDatePicker) {
      return (
        <InlineDateTimePicker
          mode="date"
          value={model.date}
          onChange={(date) => delegate?.titleDateTimePickerViewOnChangeDate?.(this, date)}
        />
      );
    }
    if (!model.showTimePicker) return null;
    return (
      <InlineDateTimePicker
        mode="time"
        value={model.date}
        onChange={(date) => delegate?.titleDateTimePickerViewOnChangeTime?.(this, date)}
      />
    );
  }

  override render() {
    const { model, delegate } = this.props;
    return (
      <View style={{ backgroundColor: this.style.backgroundColor }}>
        <View style={[styles.row, { minHeight: this.style.height }]}>
          <TextView style={[styles.title, this.style.titleStyle]}>{model.title}</TextView>
          {this.renderBox(model.dateText, () =>
            delegate?.titleDateTimePickerViewOnPressDateText?.(this),
          )}
          <View style={styles.space} />
          {this.renderBox(model.timeText, () =>
            delegate?.titleDateTimePickerViewOnPressTimeText?.(this),
          )}
        </View>
        {this.renderPicker()}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, minWidth: constant.x80, marginEnd: constant.x4 },
  box: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    marginVertical: constant.x4,
    paddingHorizontal: constant.x8,
  },
  // Words break into lines, but never a time.
  shrinking: { flexShrink: 1 },
  space: { width: constant.x8 },
});

export namespace TitleDateTimePickerView {
  export interface Props {
    model: Model;
    delegate?: Delegate;
  }

  export interface Delegate {
    titleDateTimePickerViewOnPressDateText?(view: TitleDateTimePickerView): void;
    titleDateTimePickerViewOnPressTimeText?(view: TitleDateTimePickerView): void;
    titleDateTimePickerViewOnChangeDate?(view: TitleDateTimePickerView, date: Date): void;
    titleDateTimePickerViewOnChangeTime?(view: TitleDateTimePickerView, date: Date): void;
  }

  export class Model {
    date?: Date;
    dateText?: string;
    timeText?: string;
    showDatePicker = false;
    showTimePicker = false;
    viewInterface?: TitleDateTimePickerView;

    constructor(public title: string) {}
  }
}
