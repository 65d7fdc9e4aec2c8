import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { TitleSubtitleView } from './TitleSubtitleView';

/** How many there are of each, side by side. Every count leads to what it counts. */
export class CountsCell<Type = number> extends ModelCell<CountsCell<Type>, CountsCell.Props<Type>> {
  override render() {
    const { model, delegate, style } = this.props;
    return (
      <View style={[styles.row, style]}>
        {model.counts.map(({ type, count, title }, index) => (
          <TitleSubtitleView
            key={index}
            model={new TitleSubtitleView.Model(count.toLocaleString(), title)}
            onPressContainer={() => delegate?.countsCellOnPressCount(this, type)}
            style={styles.count}
          />
        ))}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', backgroundColor: ApplicationStyle.colors.white },
  count: { flex: 1, paddingVertical: ApplicationConstraints.constant.x8 },
});

export namespace CountsCell {
  export interface Props<Type = number> {
    model: Model<Type>;
    delegate?: Delegate<Type>;
    style?: StyleProp<ViewStyle>;
  }

  export interface Delegate<Type = number> {
    countsCellOnPressCount(cell: CountsCell<Type>, type: Type): void;
  }

  export interface Count<Type = number> {
    type: Type;
    count: number;
    /** What is counted. */
    title: string;
  }

  export class Model<Type = number> {
    cellInterface?: CountsCell<Type>;

    constructor(public counts: Count<Type>[]) {}
  }
}
