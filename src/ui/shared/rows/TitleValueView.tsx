/*
 * Draws a row with a title at the start and a value at the end; accessible makes the two one
 * element for a screen reader. An undefined value leaves its side empty, while the title and the
 * minimum height stay.
 */
import { StyleSheet, View } from 'react-native';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { TextView } from '@/ui/kit/text/TextView';

const { constant } = ApplicationConstraints;
const style = ComponentsStyle.instance.titleValueView();

interface Props {
  title: string;
  value: string | undefined;
}

/** A name at the start of the row and its value at the end. */
export function TitleValueView({ title, value }: Props) {
  return (
    <View accessible style={styles.row}>
      <TextView style={[styles.text, style.titleStyle]}>{title}</TextView>
      <TextView style={[styles.text, styles.value, style.valueStyle]}>{value}</TextView>
    </View>
  );
}

/**
 * Both texts may shrink, so a long one wraps instead of pushing the other out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: constant.x16,
    minHeight: style.height,
    paddingHorizontal: constant.x16,
    backgroundColor: style.backgroundColor,
  },
  text: { flexShrink: 1 },
  value: { textAlign: 'right' },
});
