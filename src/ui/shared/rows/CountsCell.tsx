/*
 * Lays out counts in one row of equally wide, pressable columns, each number above its title. The
 * caller's type passes through untouched: a press hands the type of that column back to
 * onPressCount. Being a PureComponent, the cell compares its props shallowly, so a change needs a
 * new counts array.
 */
import { PureComponent } from 'react';
import { StyleSheet, View } from 'react-native';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { TextView } from '@/ui/kit/text/TextView';

/**
 * Read once when the module loads and shared by all cells; the StyleSheet below needs
 * backgroundColor at that time.
 */
const { backgroundColor, titleStyle, subtitleStyle } = ComponentsStyle.instance.titleSubtitleView();

/** How many there are of each, side by side. Every count leads to what it counts. */
export class CountsCell<Type> extends PureComponent<CountsCell.Props<Type>> {
  override render() {
    // toLocaleString groups the digits by locale: 12500 reads 12,500 in American English.
    const { counts, onPressCount } = this.props;
    return (
      <View style={styles.row}>
        {counts.map(({ type, count, title }, index) => (
          <TouchableView key={index} onPress={() => onPressCount(type)} style={styles.count}>
            <TextView style={[styles.text, titleStyle]}>{count.toLocaleString()}</TextView>
            <TextView style={[styles.text, subtitleStyle]}>{title}</TextView>
          </TouchableView>
        ))}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', backgroundColor },
  count: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: ApplicationConstraints.constant.x8,
  },
  text: { textAlign: 'center' },
});

export namespace CountsCell {
  export interface Props<Type> {
    counts: Count<Type>[];
    onPressCount(type: Type): void;
  }

  export interface Count<Type> {
    type: Type;
    count: number;
    /** What is counted. */
    title: string;
  }
}
