import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';

/** What stands at the foot of a screen stays above the keyboard. */
export function KeyboardFrame({ children }: { children: ReactNode }) {
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.filling}>
      {children}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  filling: { flex: 1 },
});
