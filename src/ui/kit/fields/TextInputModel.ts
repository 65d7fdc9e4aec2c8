import type { KeyboardTypeOptions, ReturnKeyTypeOptions } from 'react-native';

/** What every text field knows of its input. An absent setting takes the system's own. */
export class TextInputModel {
  /** Absent, the input keeps what was typed. */
  readonly text?: string;
  readonly placeholder?: string;
  readonly isEnabled: boolean = true;
  readonly keyboardType: KeyboardTypeOptions = 'default';
  readonly returnKeyType: ReturnKeyTypeOptions = 'default';
  readonly autoCapitalize?: 'none' | 'sentences' | 'words' | 'characters';
  readonly autoCorrect?: boolean;
  readonly spellCheck?: boolean;
  readonly maxLength?: number;
  /** False keeps the keyboard up after the return key. */
  readonly blurOnSubmit?: boolean;
}
