import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, texts } from './look';

interface DialogAction {
  title: string;
  onPress: () => void;
  kind?: 'main' | 'warning';
}

interface DialogCardProps {
  title: string;
  actions: DialogAction[];
  children?: ReactNode;
}

export function DialogCard({ title, actions, children }: DialogCardProps) {
  return (
    <View style={styles.card}>
      <Text accessibilityRole="header" style={texts.title}>
        {title}
      </Text>
      {children}
      <View style={styles.actions}>
        {actions.map((action) => (
          <DialogButton key={action.title} {...action} />
        ))}
      </View>
    </View>
  );
}

function DialogButton({ title, onPress, kind }: DialogAction) {
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.button, kind === 'main' && styles.mainButton]}
    >
      <Text
        style={[
          styles.buttonText,
          kind === 'main' && styles.mainButtonText,
          kind === 'warning' && styles.warningText,
        ]}
      >
        {title}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: colors.background,
    borderRadius: 20,
    padding: 24,
    gap: 16,
    width: 328,
    maxWidth: '100%',
  },
  actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 8 },
  button: { minHeight: 40, justifyContent: 'center', paddingHorizontal: 16, borderRadius: 8 },
  buttonText: { fontFamily: fonts.bold, fontSize: 15, color: colors.accent },
  mainButton: { backgroundColor: colors.accent },
  mainButtonText: { color: colors.background },
  warningText: { color: colors.warning },
});
