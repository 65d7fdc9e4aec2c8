import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SidewaysScroll } from '@/ui/kit/lists/SidewaysScroll';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { SpeciesView } from './SpeciesView';

const { constant } = ApplicationConstraints;
const { backgroundColor } = ComponentsStyle.instance.speciesListView();

interface Props {
  species: SpeciesView.Props[];
  style?: StyleProp<ViewStyle>;
}

/** Species side by side, to be scrolled through. */
export function SpeciesListView({ species, style }: Props) {
  return (
    <SidewaysScroll
      keyboardShouldPersistTaps="always"
      keyboardDismissMode="none"
      style={[{ backgroundColor }, style]}
      contentContainerStyle={styles.strip}
    >
      {species.map((one, index) => (
        <SpeciesView key={index} {...one} />
      ))}
    </SidewaysScroll>
  );
}

// It runs to the edges of the screen, so that a tile half in view tells of more.
const styles = StyleSheet.create({
  strip: { gap: constant.x16, paddingHorizontal: constant.x16 },
});
