import { Children, Fragment, isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SectionTitleCell } from '@/ui/kit/lists/SectionTitleCell';
import { SeparatorCell } from '@/ui/kit/lists/SeparatorCell';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';

interface Props {
  title?: string;
  style?: StyleProp<ViewStyle>;
  /** One row each. Rows that come and go leave the others as they are. */
  children: ReactNode;
}

/** Rows that belong together: a white block with hairlines around and between them. */
export function RowGroup({ title, style, children }: Props) {
  const rows = Children.toArray(children).filter(isValidElement);
  if (rows.length === 0) return null;
  return (
    <View style={style}>
      {title !== undefined && <SectionTitleCell title={title} style={styles.title} />}
      <View style={styles.block}>
        <SeparatorCell />
        {rows.map((row) => (
          <Fragment key={row.key}>
            {row}
            <SeparatorCell />
          </Fragment>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: ApplicationConstraints.constant.x4 },
  block: { backgroundColor: ApplicationStyle.colors.white },
});
