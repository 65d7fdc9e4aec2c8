import { StyleSheet, View } from 'react-native';
import type { Level } from '@/data/models/Level';
import { PictureView } from '@/ui/kit/images/PictureView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';
import { TextView } from '@/ui/kit/text/TextView';

const { constant } = ApplicationConstraints;
const { colors, fonts } = ApplicationStyle;

/** How far somebody else has come. */
export function UserProfileLevelCell({ level }: { level: Level }) {
  return (
    <View style={styles.row}>
      <PictureView source={level.image} resizeMode="contain" style={styles.image} />
      <TextView style={styles.title}>{level.title}</TextView>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: constant.x8,
    minHeight: constant.x44,
    paddingHorizontal: constant.x16,
  },
  image: { width: constant.x20, height: constant.x20 },
  title: { flex: 1, ...textStyle(colors.primaryDarker, fonts.semiBold, 15) },
});
