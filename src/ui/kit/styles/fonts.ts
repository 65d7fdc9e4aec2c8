/** The faces of Manrope. A text gets its weight by its face alone. */
export const fonts = {
  regular: 'Manrope-Regular',
  bold: 'Manrope-Bold',
  extraBold: 'Manrope-ExtraBold',
  extraLight: 'Manrope-ExtraLight',
  light: 'Manrope-Light',
  medium: 'Manrope-Medium',
  semiBold: 'Manrope-SemiBold',
} as const;
