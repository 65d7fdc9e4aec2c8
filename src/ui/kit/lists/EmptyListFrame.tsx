import { StyleSheet, View } from 'react-native';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ApplicationStyle } from '../styles/ApplicationStyle';
import { textStyle } from '../styles/textStyle';
import { TextView } from '../text/TextView';

const { constant } = ApplicationConstraints;
const { colors, fonts } = ApplicationStyle;

/** Stands where the first row will be. */
export function EmptyListFrame({ children }: { children: string }) {
  return (
    <View style={styles.frame}>
      <TextView style={styles.text}>{children}</TextView>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    minHeight: constant.x44,
    justifyContent: 'center',
    margin: constant.x16,
    paddingHorizontal: constant.x16,
    borderColor: colors.grayDarker,
    borderStyle: 'dashed',
    borderWidth: constant.x1,
    borderRadius: constant.x4,
  },
  text: textStyle(colors.grayDarker, fonts.medium, 15, 'center'),
});
