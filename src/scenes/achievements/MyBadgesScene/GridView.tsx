import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';

const { constant } = ApplicationConstraints;

interface Props {
  columns: number;
  children: ReactNode;
}

/** Lays its children out in lines. Those of a line are equally wide. */
export function GridView({ columns, children }: Props) {
  const items = Children.toArray(children);
  const lines = Array.from({ length: Math.ceil(items.length / columns) }, (_, line) =>
    items.slice(line * columns, (line + 1) * columns),
  );
  return (
    <View style={styles.grid}>
      {lines.map((line, index) => (
        <View key={index} style={styles.line}>
          {line.map((item, column) => (
            <View key={column} style={styles.item}>
              {item}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: {
    gap: constant.x16,
    paddingHorizontal: constant.x16,
    paddingVertical: constant.x8,
  },
  line: { flexDirection: 'row', gap: constant.x16 },
  item: { flex: 1 },
});
