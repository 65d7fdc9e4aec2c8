import { addMonths } from 'date-fns/addMonths';
import { eachDayOfInterval } from 'date-fns/eachDayOfInterval';
import { endOfMonth } from 'date-fns/endOfMonth';
import { endOfWeek } from 'date-fns/endOfWeek';
import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { isSameMonth } from 'date-fns/isSameMonth';
import { set } from 'date-fns/set';
import { startOfMonth } from 'date-fns/startOfMonth';
import { startOfWeek } from 'date-fns/startOfWeek';
import { ro } from 'date-fns/locale/ro';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { DialogCard } from './DialogCard';
import { colors, fonts, texts } from './look';
import type { Answer } from './showDialog';
import words from '../texts.json';

interface DateDialogProps {
  value: Date;
  onAnswer: Answer<Date>;
}

export function DateDialog({ value, onAnswer }: DateDialogProps) {
  const [chosen, setChosen] = useState(value);
  const [month, setMonth] = useState(startOfMonth(value));
  const days = eachDayOfInterval({
    start: startOfWeek(month, { locale: ro }),
    end: endOfWeek(endOfMonth(month), { locale: ro }),
  });
  return (
    <DialogCard
      title={format(chosen, 'EEEE, d MMMM yyyy', { locale: ro })}
      actions={[
        { title: words.cancel, onPress: () => onAnswer(null) },
        { title: words.choose, kind: 'main', onPress: () => onAnswer(chosen) },
      ]}
    >
      <View style={styles.header}>
        <MonthButton
          label={words.previousMonth}
          sign="‹"
          onPress={() => setMonth(addMonths(month, -1))}
        />
        <Text style={texts.body}>{format(month, 'LLLL yyyy', { locale: ro })}</Text>
        <MonthButton
          label={words.nextMonth}
          sign="›"
          onPress={() => setMonth(addMonths(month, 1))}
        />
      </View>
      <View style={styles.days}>
        {days.slice(0, 7).map((day) => (
          <Text key={day.getDay()} style={[texts.quiet, styles.weekday]}>
            {format(day, 'EEEEE', { locale: ro })}
          </Text>
        ))}
        {days.map((day) => (
          <Day
            key={day.getTime()}
            day={day}
            isQuiet={!isSameMonth(day, month)}
            isChosen={isSameDay(day, chosen)}
            onPress={() => setChosen(onDay(value, day))}
          />
        ))}
      </View>
    </DialogCard>
  );
}

/** The time of day stays what it was. */
function onDay(time: Date, day: Date): Date {
  return set(time, { year: day.getFullYear(), month: day.getMonth(), date: day.getDate() });
}

function MonthButton(props: { label: string; sign: string; onPress: () => void }) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={props.label}
      style={styles.monthButton}
      onPress={props.onPress}
    >
      <Text style={styles.monthSign}>{props.sign}</Text>
    </Pressable>
  );
}

interface DayProps {
  day: Date;
  isQuiet: boolean;
  isChosen: boolean;
  onPress: () => void;
}

function Day({ day, isQuiet, isChosen, onPress }: DayProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={format(day, 'd MMMM yyyy', { locale: ro })}
      style={[styles.day, isChosen && styles.chosenDay]}
      onPress={onPress}
    >
      <Text style={[texts.body, isQuiet && styles.quietDay, isChosen && styles.chosenText]}>
        {day.getDate()}
      </Text>
    </Pressable>
  );
}

const COLUMN = `${100 / 7}%` as const;

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  monthButton: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  monthSign: { fontFamily: fonts.bold, fontSize: 24, color: colors.accent },
  days: { flexDirection: 'row', flexWrap: 'wrap' },
  weekday: { width: COLUMN, textAlign: 'center', textTransform: 'uppercase', marginBottom: 4 },
  day: {
    width: COLUMN,
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
  },
  quietDay: { color: colors.quiet, opacity: 0.6 },
  chosenDay: { backgroundColor: colors.accent },
  chosenText: { color: colors.background, opacity: 1 },
});
