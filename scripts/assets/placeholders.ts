import { colors } from '../../src/ui/kit/styles/colors';
import { drawing } from './drawing';
import { fishEmblem, fishermanEmblem } from './emblems';

/** Fills the avatar's disc from below, like a portrait. */
export const avatarPlaceholder = drawing(
  64,
  64,
  `<path d="M6 64c0-11 8-16.5 17-18h18c9 1.5 17 7 17 18z" fill="${colors.grayDark}"/>`,
  `<g transform="translate(6 8) scale(1.08)">${fishermanEmblem({ shape: colors.grayDark, detail: colors.grayLighter })}</g>`,
);

/** Shows on white as well as on the light grey behind pictures. */
export const picturePlaceholder = drawing(
  32,
  32,
  `<g transform="translate(0 .5) scale(.667)"><g stroke="${colors.grayDark}" stroke-width="4.5" stroke-linejoin="round">${fishEmblem({ shape: colors.white, detail: 'none' })}</g>` +
    fishEmblem({ shape: colors.white, detail: colors.grayDark }) +
    `</g>`,
);
