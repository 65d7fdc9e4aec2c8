import { format } from 'date-fns/format';
import { set } from 'date-fns/set';
import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { DialogCard } from './DialogCard';
import { colors, texts } from './look';
import type { Answer } from './showDialog';
import words from '../texts.json';

interface TimeDialogProps {
  value: Date;
  onAnswer: Answer<Date>;
}

export function TimeDialog({ value, onAnswer }: TimeDialogProps) {
  const [chosen, setChosen] = useState(value);
  return (
    <DialogCard
      title={format(chosen, 'HH:mm')}
      actions={[
        { title: words.cancel, onPress: () => onAnswer(null) },
        { title: words.choose, kind: 'main', onPress: () => onAnswer(chosen) },
      ]}
    >
      <View style={styles.columns}>
        <Column
          label={words.hour}
          count={24}
          chosen={chosen.getHours()}
          onChoose={(hours) => setChosen(set(chosen, { hours }))}
        />
        <Column
          label={words.minute}
          count={60}
          chosen={chosen.getMinutes()}
          onChoose={(minutes) => setChosen(set(chosen, { minutes }))}
        />
      </View>
    </DialogCard>
  );
}

interface ColumnProps {
  label: string;
  count: number;
  chosen: number;
  onChoose: (number: number) => void;
}

function Column({ label, count, chosen, onChoose }: ColumnProps) {
  const column = useRef<HTMLDivElement>(null);
  useEffect(() => {
    column.current?.children[chosen]?.scrollIntoView({ block: 'center' });
    // Only at first: later the user scrolls.
  }, []);
  return (
    <div
      ref={column}
      role="group"
      aria-label={label}
      style={{
        display: 'flex',
        flexDirection: 'column',
        flex: 1,
        height: 240,
        overflowY: 'auto',
        scrollbarWidth: 'none',
      }}
    >
      {Array.from({ length: count }, (_, number) => (
        <Pressable
          key={number}
          accessibilityRole="button"
          style={[styles.number, number === chosen && styles.chosen]}
          onPress={() => onChoose(number)}
        >
          <Text style={[texts.title, number === chosen && styles.chosenText]}>
            {String(number).padStart(2, '0')}
          </Text>
        </Pressable>
      ))}
    </div>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: 16 },
  number: {
    height: 44,
    flexShrink: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
  },
  chosen: { backgroundColor: colors.accent },
  chosenText: { color: colors.background },
});
