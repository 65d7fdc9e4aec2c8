import { DefaultTheme } from '@react-navigation/native';
import { colors } from './colors';

export const NavigationTheme: typeof DefaultTheme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: colors.white },
};
