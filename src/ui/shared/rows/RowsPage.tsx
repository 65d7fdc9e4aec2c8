import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';

const { constant } = ApplicationConstraints;

/**
 * Groups of rows, one below the other. They are few, and a map among them is dear to draw: so all of
 * them stay, also out of sight.
 */
export function RowsPage({ children }: { children: ReactNode }) {
  return (
    <ScrollView
      keyboardShouldPersistTaps="always"
      style={styles.page}
      contentContainerStyle={styles.rows}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ComponentsStyle.instance.flatList().backgroundColor },
  rows: { gap: constant.x16, paddingVertical: constant.x16 },
});
