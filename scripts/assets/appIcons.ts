import { colors } from '../../src/ui/kit/styles/colors';
import { drawing, type Drawing } from './drawing';
import { allWhite, logo, mark, onWhite, type LogoColors } from './logo';

const onWater: LogoColors = {
  float: colors.secondaryLight,
  stick: colors.white,
  ripples: [colors.white, colors.primaryLighter, colors.primaryLight],
  shine: '#ffffff',
};

/** Deep water before sunrise, the light spreading in rings from where the float stands. */
const water =
  `<defs><linearGradient id="water" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#0a2747"/><stop offset="1" stop-color="#1f67a3"/></linearGradient></defs>` +
  `<rect width="512" height="512" fill="url(#water)"/>` +
  [350, 265, 190, 125]
    .map((radius) => `<circle cx="256" cy="262" r="${radius}" fill="#5ea8e2" opacity=".09"/>`)
    .join('');

/** The mark in the middle of a square of 512, `size` high. */
function centred(colorsOfMark: LogoColors, size: number): string {
  const start = (512 - size) / 2;
  return `<g transform="translate(${start} ${start}) scale(${size / 64})">${mark(colorsOfMark)}</g>`;
}

/** Android cuts the adaptive icon to its own shape: the middle 60 % always shows. */
const ADAPTIVE = 250;

/** What the phone projects and the browser page are built with, by file name. */
export const appIcons: Record<string, { drawing: Drawing; pixels: number; opaque?: boolean }> = {
  icon: { drawing: drawing(512, 512, water, centred(onWater, 350)), pixels: 1024, opaque: true },
  adaptive_background: { drawing: drawing(512, 512, water), pixels: 1024, opaque: true },
  adaptive_foreground: { drawing: drawing(512, 512, centred(onWater, ADAPTIVE)), pixels: 1024 },
  adaptive_monochrome: { drawing: drawing(512, 512, centred(allWhite, ADAPTIVE)), pixels: 1024 },
  notification: { drawing: drawing(512, 512, centred(allWhite, 490)), pixels: 96 },
  favicon: { drawing: drawing(512, 512, centred(onWhite, 506)), pixels: 192 },
  splash: { drawing: logo(onWhite, colors.primary), pixels: 848 },
};
