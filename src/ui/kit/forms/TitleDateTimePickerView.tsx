import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { commaSeparated } from '@/core/helpers/commaSeparated';
import { operatingSystem } from '@/platform/operatingSystem';
import { InlineDateTimePicker } from '@/platform/views/dateTimePicker';
import { TouchableView } from '../base/TouchableView';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { TextView } from '../text/TextView';

const { constant } = ApplicationConstraints;

/** A title with a date and a time. An iPhone's pickers show under it; Android opens dialogs. */
export class TitleDateTimePickerView extends Component<TitleDateTimePickerView.Props> {
  private readonly style = ComponentsStyle.instance.titleDateTimePickerView();

  private renderBox(text: string, picker: TitleDateTimePickerView.Picker) {
    const { title, openPicker, onPress } = this.props;
    return (
      <TouchableView
        accessibilityLabel={commaSeparated(title, text)}
        aria-expanded={openPicker && openPicker === picker}
        onPress={() => onPress?.(picker)}
        style={[
          styles.box,
          text.includes(' ') && styles.shrinking,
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

  override render() {
    const { title, moment, dateText, timeText, openPicker, onPick } = this.props;
    const { height: minHeight, backgroundColor, titleStyle } = this.style;
    return (
      <View style={[styles.content, { backgroundColor }]}>
        <View style={[styles.row, { minHeight }]}>
          <TextView style={[styles.title, titleStyle]}>{title}</TextView>
          {this.renderBox(dateText, 'date')}
          <View style={styles.space} />
          {this.renderBox(timeText, 'time')}
        </View>
        {operatingSystem === 'ios' && openPicker && moment && (
          <InlineDateTimePicker
            mode={openPicker}
            value={moment}
            onChange={(picked) => onPick?.(openPicker, picked)}
          />
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: constant.x16 },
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
  export type Picker = 'date' | 'time';

  export interface Props {
    title: string;
    moment?: Date;
    dateText: string;
    timeText: string;
    openPicker?: Picker;
    onPress?(picker: Picker): void;
    onPick?(picker: Picker, picked: Date): void;
  }
}
