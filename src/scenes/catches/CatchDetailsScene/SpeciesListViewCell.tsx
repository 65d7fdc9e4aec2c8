import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { TextView } from '@/ui/kit/text/TextView';
import { SpeciesListView } from '@/ui/shared/fishSpecies/SpeciesListView';

const { constant } = ApplicationConstraints;

/** Species under a heading. */
export class SpeciesListViewCell extends ModelCell<SpeciesListViewCell, SpeciesListViewCell.Props> {
  private readonly style = ComponentsStyle.instance.speciesListViewCell();

  override render() {
    const { model, style } = this.props;
    return (
      <View style={[styles.row, style]}>
        <TextView style={[styles.title, this.style.titleStyle]}>{model.title}</TextView>
        <SpeciesListView model={model.species} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  row: {
    gap: constant.x8,
    backgroundColor: ApplicationStyle.colors.white,
    paddingVertical: constant.x8,
  },
  title: { marginHorizontal: constant.x16 },
});

export namespace SpeciesListViewCell {
  export interface Props {
    model: Model;
    style?: StyleProp<ViewStyle>;
  }

  export class Model {
    title?: string;
    cellInterface?: SpeciesListViewCell;

    constructor(public species: SpeciesListView.Model) {}
  }
}
