import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ModelView } from '@/ui/kit/base/ModelView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { SpeciesView } from './SpeciesView';

const { constant } = ApplicationConstraints;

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
        {model.species.map((species, index) => (
          <SpeciesView key={index} model={species} />
        ))}
      </ScrollView>
    );
  }
}

// It runs to the edges of the screen, so that a tile half in view tells of more.
const styles = StyleSheet.create({
  strip: { gap: constant.x16, paddingHorizontal: constant.x16 },
});

export namespace SpeciesListView {
  export interface Props {
    model: Model;
    style?: StyleProp<ViewStyle>;
  }

  export class Model {
    viewInterface?: SpeciesListView;

    constructor(public species: SpeciesView.Model[]) {}
  }
}
