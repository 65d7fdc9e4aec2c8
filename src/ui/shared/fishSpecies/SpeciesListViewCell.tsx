import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { TextView } from '@/ui/kit/text/TextView';
import { SpeciesListView } from './SpeciesListView';

const { constant } = ApplicationConstraints;

/** Species under a heading. */
export class SpeciesListViewCell<Type = number> extends ModelCell<
  SpeciesListViewCell<Type>,
  SpeciesListViewCell.Props<Type>
> {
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
  export interface Props<Type = number> {
    model: Model<Type>;
    style?: StyleProp<ViewStyle>;
  }

  export class Model<Type = number> {
    title?: string;
    cellInterface?: SpeciesListViewCell<Type>;

    constructor(
      public species: SpeciesListView.Model,
      public type: Type,
    ) {}

    updateWith(other: Model<Type> | undefined): void {
      if (!other) return;
      this.title = other.title;
      this.species.updateWith(other.species);
      this.type = other.type;
    }
  }
}
