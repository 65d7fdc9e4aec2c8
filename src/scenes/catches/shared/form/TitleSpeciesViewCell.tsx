import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { TitleSpeciesView } from './TitleSpeciesView';

export class TitleSpeciesViewCell
  extends ModelCell<TitleSpeciesViewCell, TitleSpeciesViewCell.Props>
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
  export interface Props {
    model: Model;
    delegate?: Delegate;
    style?: StyleProp<ViewStyle>;
  }

  export interface Delegate {
    titleSpeciesViewCellOnPressTitle?(cell: TitleSpeciesViewCell): void;
  }

  export class Model {
    cellInterface?: TitleSpeciesViewCell;

    constructor(public titleSpecies: TitleSpeciesView.Model) {}
  }
}
