import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';
import { TextView } from '@/ui/kit/text/TextView';

const { colors, fonts } = ApplicationStyle;
const { constant } = ApplicationConstraints;

/** A page of samples, one under the other. */
export function Samples({ children }: { children: ReactNode }) {
  return <ScrollView contentContainerStyle={styles.page}>{children}</ScrollView>;
}

/** A view with a word on what it shows. */
export function Sample({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View testID={title}>
      <TextView style={styles.title}>{title}</TextView>
      {children}
    </View>
  );
}

/** Samples that need little room, side by side. */
export function SampleRow({ children }: { children: ReactNode }) {
  return <View style={styles.row}>{children}</View>;
}

const styles = StyleSheet.create({
  page: {
    gap: constant.x24,
    paddingVertical: constant.x24,
    backgroundColor: colors.grayLightest,
  },
  title: {
    ...textStyle(colors.grayDark, fonts.medium, 13),
    marginHorizontal: constant.x16,
    marginBottom: constant.x8,
  },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: constant.x16,
    marginHorizontal: constant.x16,
  },
});
