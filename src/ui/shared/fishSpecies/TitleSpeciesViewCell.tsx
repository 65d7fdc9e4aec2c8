import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { TitleSpeciesView } from './TitleSpeciesView';

export class TitleSpeciesViewCell<Type = number>
  extends ModelCell<TitleSpeciesViewCell<Type>, TitleSpeciesViewCell.Props<Type>>
  implements TitleSpeciesView.Delegate
{
  titleSpeciesViewOnPressTitle(): void {
    this.props.delegate?.titleSpeciesViewCellOnPressTitle?.(this);
  }

  override render() {
    const { model, style } = this.props;
    return (
      <View style={[{ backgroundColor: ApplicationStyle.colors.white }, style]}>
        <TitleSpeciesView model={model.titleSpecies} delegate={this} />
      </View>
    );
  }
}

export namespace TitleSpeciesViewCell {
  export interface Props<Type = number> {
    model: Model<Type>;
    delegate?: Delegate<Type>;
    style?: StyleProp<ViewStyle>;
  }

  export interface Delegate<Type = number> {
    titleSpeciesViewCellOnPressTitle?(cell: TitleSpeciesViewCell<Type>): void;
  }

  export class Model<Type = number> {
    cellInterface?: TitleSpeciesViewCell<Type>;

    constructor(
      public titleSpecies: TitleSpeciesView.Model,
      public type: Type,
    ) {}
  }
}
