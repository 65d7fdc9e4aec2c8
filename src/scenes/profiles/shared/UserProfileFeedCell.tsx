import { StyleSheet, View } from 'react-native';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { HorizontalFeedItemView } from './HorizontalFeedItemView';

const { constant } = ApplicationConstraints;

interface Props {
  /** As many as fit side by side, or fewer. */
  tiles: HorizontalFeedItemView.Model[];
  onPress(id: string): void;
}

/** The tiles of a strip as one line of a grid. */
export function UserProfileFeedCell({ tiles, onPress }: Props) {
  return (
    <View style={styles.line}>
      {tiles.map((tile) => (
        <HorizontalFeedItemView key={tile.id} model={tile} onPress={onPress} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    gap: constant.x8,
    padding: constant.x16,
    backgroundColor: ApplicationStyle.colors.white,
  },
});
