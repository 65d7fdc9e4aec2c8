import { colors } from '../../src/ui/kit/styles/colors';
import { notchedDisc, type Metal } from './badges';
import { drawing, type Drawing } from './drawing';
import { iconAt } from './icons';

interface DiscLook {
  weight?: number;
  /** The icon's share of the disc. */
  share?: number;
  color?: string;
  /** A white ring keeps the disc apart from a photo below it. */
  ring?: number;
}

/** An icon in a filled disc. */
export function disc(name: string, size: number, fill: string, look: DiscLook = {}): Drawing {
  const { weight = 2, share = 0.58, color = colors.white, ring = 0 } = look;
  const side = size * share;
  const start = (size - side) / 2;
  return drawing(
    size,
    size,
    ring > 0 ? `<circle cx="${size / 2}" cy="${size / 2}" r="${size / 2}" fill="#ffffff"/>` : '',
    `<circle cx="${size / 2}" cy="${size / 2}" r="${size / 2 - ring}" fill="${fill}"/>`,
    iconAt(name, start, start, side, { color, weight }),
  );
}

/** The place of a check mark that isn't there yet. */
export function uncheckedRing(size: number, radius: number): Drawing {
  const middle = size / 2;
  return drawing(
    size,
    size,
    `<circle cx="${middle}" cy="${middle}" r="${radius}" fill="none" stroke="${colors.gray}" stroke-width="1.5"/>`,
  );
}

export const verifiedBadge = drawing(
  16,
  16,
  `<path d="${notchedDisc(8, 8, 8, 1.5)}" fill="${colors.primaryLight}"/>`,
  `<path d="M4.9 8.2l2.2 2.2 4.1-4.3" fill="none" stroke="#ffffff" stroke-width="1.7" stroke-linecap="round" stroke-linejoin="round"/>`,
);

export const warning = drawing(
  24,
  24,
  `<path d="M10.3 3.4L1.7 18a2 2 0 0 0 1.7 3h17.2a2 2 0 0 0 1.7-3L13.7 3.4a2 2 0 0 0-3.4 0z" fill="#f1c75b"/>`,
  `<path d="M12 9v4.5M12 17v.01" stroke="${colors.primaryDarker}" stroke-width="2.2" stroke-linecap="round"/>`,
);

/** Marks the very point in its middle. Above it is room for the pin that stands there. */
export const target = drawing(
  50,
  50,
  `<g fill="none" stroke="${colors.primaryDarker}" stroke-width="1.6" stroke-linecap="round">`,
  `<path d="M9.4 16a18 18 0 1 0 31.2 0M2 25h9M39 25h9M25 39v9"/></g>`,
  `<circle cx="25" cy="25" r="1.5" fill="${colors.primaryDarker}"/>`,
);

export const addTab = drawing(
  64,
  64,
  `<defs><linearGradient id="fill" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${colors.primary}"/><stop offset="1" stop-color="${colors.primaryDarker}"/></linearGradient></defs>`,
  `<circle cx="32" cy="32" r="25" fill="url(#fill)"/>`,
  `<path d="M32 22v20M22 32h20" stroke="#ffffff" stroke-width="3.6" stroke-linecap="round"/>`,
);

export function medal({ light, base, dark, deep }: Metal): Drawing {
  return drawing(
    16,
    16,
    `<path d="M3.8 0h3.6l2 5.5-2.8 1.8z" fill="${colors.secondaryLight}"/><path d="M12.2 0H8.6l-2 5.5 2.8 1.8z" fill="${colors.secondary}"/>`,
    `<circle cx="8" cy="10.4" r="5.6" fill="${dark}"/><circle cx="8" cy="10.4" r="4.5" fill="${base}"/>`,
    `<path d="M8 7.3l.95 1.95 2.150.3-1.55 1.500.37 2.15L8 12.2l-1.92 1 .37-2.15-1.55-1.5 2.15-.3z" fill="${light}" stroke="${deep}" stroke-width=".35" stroke-linejoin="round"/>`,
  );
}
