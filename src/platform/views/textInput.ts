import type { TextStyle } from 'react-native';

/** An input that is as large as its text. Phones do so by themselves. */
export const sizedByContent: TextStyle = {};
