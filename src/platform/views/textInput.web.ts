import type { TextStyle } from 'react-native';

const style = { minWidth: 0, fieldSizing: 'content' };

export const sizedByContent: TextStyle = style;
