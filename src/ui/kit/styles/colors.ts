const palette = {
  white: '#ffffff',
  black: '#000000',
  transparent: 'transparent',

  primary: '#144a75',
  primaryDark: '#0a3154',
  primaryDarker: '#061c33',
  primaryLight: '#5ea8e2',
  primaryLighter: '#c1e0f9',
  primaryLightest: '#edf7ff',

  secondary: '#c52c2c',
  secondaryDark: '#b11010',
  secondaryDarker: '#8f0000',
  secondaryLight: '#ee4c4c',
  secondaryLighter: '#ffbdbd',
  secondaryLightest: '#ffefef',

  green: '#39bb74',
  greenDark: '#237b4b',
  greenDarker: '#1a5c38',
  greenLight: '#4edb8e',
  greenLighter: '#92f9c1',
  greenLightest: '#e9fcf2',

  yellow: '#efdd31',
  yellowDark: '#c8b501',
  yellowDarker: '#8f8200',
  yellowLight: '#f4ea8d',
  yellowLighter: '#f8f1b5',
  yellowLightest: '#fafbe6',

  gray: '#c1cbd2',
  grayDark: '#a8b1b9',
  grayDarker: '#727d86',
  grayLight: '#dde3e7',
  grayLighter: '#eaecee',
  grayLightest: '#f9fafa',

  mapWaterFillColor: '#a3bff4',

  gold: '#f1cf78',
  silver: '#a9aec0',
  bronze: '#93826b',
};

/** The palette. Views take their colours from here, by name. */
export const colors: Readonly<typeof palette> = palette;

/** A colour of the palette with an opacity from 0 to 1. */
export function colorWithAlpha(color: string, alpha: number): string {
  const opacity = Math.round(alpha * 255)
    .toString(16)
    .padStart(2, '0');
  return `${color}${opacity}`.toUpperCase();
}
