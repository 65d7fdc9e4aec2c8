import type { KeyboardTypeOptions, ReturnKeyTypeOptions } from 'react-native';

/** What every text field knows of its input. An absent setting takes the system's own. */
export class TextInputModel {
  /** Absent, the input keeps what was typed. */
  text?: string;
  placeholder?: string;
  isEnabled = true;
  keyboardType: KeyboardTypeOptions = 'default';
  returnKeyType: ReturnKeyTypeOptions = 'default';
  autoCapitalize?: 'none' | 'sentences' | 'words' | 'characters';
  autoCorrect?: boolean;
  spellCheck?: boolean;
  maxLength?: number;
  /** False keeps the keyboard up after the return key. */
  blurOnSubmit?: boolean;
}
