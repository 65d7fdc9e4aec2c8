/*
 * Wraps a TitleValueView in a white row with space at both sides. The cell hands it the model's
 * titleValue and names itself as the delegate. Its titleValueViewOnPressContainer passes a call on
 * to the cell's own delegate, with the cell as the argument, so the receiver knows which row is
 * meant.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { TitleValueView } from './TitleValueView';

export class TitleValueViewCell
  extends ModelCell<TitleValueViewCell, TitleValueViewCell.Props>
  implements TitleValueView.Delegate
{
  titleValueViewOnPressContainer(): void {
    this.props.delegate?.titleValueViewCellOnPressContainer?.(this);
  }

  override render() {
    // The caller's style comes after the row's own and can replace its background and padding.
    const { model, style } = this.props;
    return (
      <View style={[styles.row, style]}>
        <TitleValueView model={model.titleValue} delegate={this} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  row: {
    backgroundColor: ApplicationStyle.colors.white,
    paddingHorizontal: ApplicationConstraints.constant.x16,
  },
});

export namespace TitleValueViewCell {
  export interface Props {
    model: Model;
    delegate?: Delegate;
    style?: StyleProp<ViewStyle>;
  }

  export interface Delegate {
    titleValueViewCellOnPressContainer?(cell: TitleValueViewCell): void;
  }

  export class Model {
    cellInterface?: TitleValueViewCell;

    constructor(public titleValue: TitleValueView.Model) {}
  }
}
