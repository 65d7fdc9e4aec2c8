/*
 * Shows a title map as a cell on a white background. Its two press methods pass the call on to the
 * delegate from the props and hand over the cell itself, so one delegate can serve several cells
 * and tell them apart.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { TitleMapView } from './TitleMapView';

export class TitleMapViewCell
  extends ModelCell<TitleMapViewCell, TitleMapViewCell.Props>
  implements TitleMapView.Delegate
{
  titleMapViewOnPressTitle(): void {
    // Both the delegate and its method may be missing; the press then ends here.
    this.props.delegate?.titleMapViewCellOnPressTitle?.(this);
  }

  titleMapViewOnPressMap(): void {
    this.props.delegate?.titleMapViewCellOnPressMap?.(this);
  }

  override render() {
    const { model, style } = this.props;
    // `style` comes last, so a background given by the owner wins over the white.
    return (
      <View style={[{ backgroundColor: ApplicationStyle.colors.white }, style]}>
        <TitleMapView model={model.titleMap} delegate={this} />
      </View>
    );
  }
}

export namespace TitleMapViewCell {
  export interface Props {
    model: Model;
    delegate?: Delegate;
    style?: StyleProp<ViewStyle>;
  }

  export interface Delegate {
    titleMapViewCellOnPressTitle?(cell: TitleMapViewCell): void;
    titleMapViewCellOnPressMap?(cell: TitleMapViewCell): void;
  }

  export class Model {
    cellInterface?: TitleMapViewCell;

    constructor(public titleMap: TitleMapView.Model) {}
  }
}
