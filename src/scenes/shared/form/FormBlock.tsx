import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { RowGroup } from '@/ui/shared/rows/RowGroup';

/** Photos and texts, which need room between them in place of lines. */
export function FormBlock({ children }: { children: ReactNode }) {
  return (
    <RowGroup>
      <View style={styles.block}>{children}</View>
    </RowGroup>
  );
}

const styles = StyleSheet.create({
  block: {
    gap: ApplicationConstraints.constant.x16,
    paddingVertical: ApplicationConstraints.constant.x16,
  },
});
