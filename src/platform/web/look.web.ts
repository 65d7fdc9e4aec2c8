import { StyleSheet } from 'react-native';

/** The app's look, for the few things that a phone's system draws and the browser doesn't. */
export const colors = {
  background: '#ffffff',
  text: '#061c33',
  quiet: '#727d86',
  line: '#dde3e7',
  accent: '#144a75',
  warning: '#c52c2c',
};

export const fonts = {
  medium: 'Manrope-Medium, sans-serif',
  bold: 'Manrope-Bold, sans-serif',
};

export const texts = StyleSheet.create({
  title: { fontFamily: fonts.bold, fontSize: 19, color: colors.text },
  body: { fontFamily: fonts.medium, fontSize: 15, color: colors.text },
  quiet: { fontFamily: fonts.medium, fontSize: 13, color: colors.quiet },
});
