import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { TitleMapView } from './TitleMapView';

export class TitleMapViewCell<Type = number>
  extends ModelCell<TitleMapViewCell<Type>, TitleMapViewCell.Props<Type>>
  implements TitleMapView.Delegate
{
  titleMapViewOnPressTitle(): void {
    this.props.delegate?.titleMapViewCellOnPressTitle?.(this);
  }

  titleMapViewOnPressMap(): void {
    this.props.delegate?.titleMapViewCellOnPressMap?.(this);
  }

  override render() {
    const { model, style } = this.props;
    return (
      <View style={[{ backgroundColor: ApplicationStyle.colors.white }, style]}>
        <TitleMapView model={model.titleMap} delegate={this} />
      </View>
    );
  }
}

export namespace TitleMapViewCell {
  export interface Props<Type = number> {
    model: Model<Type>;
    delegate?: Delegate<Type>;
    style?: StyleProp<ViewStyle>;
  }

  export interface Delegate<Type = number> {
    titleMapViewCellOnPressTitle?(cell: TitleMapViewCell<Type>): void;
    titleMapViewCellOnPressMap?(cell: TitleMapViewCell<Type>): void;
  }

  export class Model<Type = number> {
    cellInterface?: TitleMapViewCell<Type>;

    constructor(
      public titleMap: TitleMapView.Model,
      public type: Type,
    ) {}
  }
}
