import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { generateUuid } from '@/core/helpers/identifiers';
import { ModelView } from '@/ui/kit/base/ModelView';
import { HorizontalSpaceCell } from '@/ui/kit/lists/HorizontalSpaceCell';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { SpeciesView } from './SpeciesView';

/** Species side by side, to be scrolled through. */
export class SpeciesListView extends ModelView<SpeciesListView, SpeciesListView.Props> {
  private readonly style = ComponentsStyle.instance.speciesListView();

  override render() {
    const { model, style } = this.props;
    return (
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="always"
        keyboardDismissMode="none"
        style={[{ backgroundColor: this.style.backgroundColor }, style]}
        contentContainerStyle={styles.strip}
      >
        {model.items.map(({ uuid, model: item }) =>
          item instanceof SpeciesView.Model ? (
            <SpeciesView key={uuid} model={item} />
          ) : (
            <HorizontalSpaceCell key={uuid} model={item} />
          ),
        )}
      </ScrollView>
    );
  }
}

// It runs to the edges of the screen, so that a tile half in view tells of more.
const styles = StyleSheet.create({
  strip: { paddingHorizontal: ApplicationConstraints.constant.x16 },
});

export namespace SpeciesListView {
  export interface Props {
    model: Model;
    style?: StyleProp<ViewStyle>;
  }

  export enum ItemType {
    species,
    space,
  }

  export class Item {
    readonly uuid = generateUuid();

    constructor(
      readonly type: ItemType,
      readonly model: SpeciesView.Model | HorizontalSpaceCell.Model,
    ) {}
  }

  export class Model {
    viewInterface?: SpeciesListView;

    constructor(public items: Item[]) {}

    updateWith(other: Model | undefined): void {
      if (other) this.items = other.items;
    }
  }
}
