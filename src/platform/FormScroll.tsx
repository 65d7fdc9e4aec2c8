import {
  KeyboardAvoidingView,
  Platform,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
} from 'react-native';

/**
 * Scrolls the rows of a form above the keyboard. iOS moves the typed field into view by itself;
 * Android does once there is less room, which an app that fills the whole screen has to see to.
 */
export function FormScroll(props: ScrollViewProps) {
  return (
    <KeyboardAvoidingView
      behavior="padding"
      enabled={Platform.OS === 'android'}
      style={styles.filling}
    >
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="always"
        {...props}
        style={[styles.filling, props.style]}
      />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  filling: { flex: 1 },
});
