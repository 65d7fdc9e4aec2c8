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

export const uncheckedRing = drawing(
  20,
  20,
  `<circle cx="10" cy="10" r="9" fill="none" stroke="${colors.gray}" stroke-width="1.500"/>`,
);

export const verifiedBadge = drawing(
  16,
  16,
  `<path d="${notchedDisc(8, 8, 8, 1.5)}" fill="${colors.primaryLight}"/>`,
  `<path d="M4.900 8.200l2.200 2.200 4.100-4.300" fill="none" stroke="#ffffff" stroke-width="1.700" stroke-linecap="round" stroke-linejoin="round"/>`,
);

export const warning = drawing(
  24,
  24,
  `<path d="M10.300 3.400L1.700 18a2 2 0 0 0 1.700 3h17.200a2 2 0 0 0 1.700-3L13.700 3.400a2 2 0 0 0-3.400 0z" fill="#f1c75b"/>`,
  `<path d="M12 9v4.500M12 17v.01" stroke="${colors.primaryDarker}" stroke-width="2.200" stroke-linecap="round"/>`,
);

/** Marks the very point in its middle. */
export const target = drawing(
  50,
  50,
  ...[
    ['#ffffff', 6.5],
    [colors.primaryDarker, 2.5],
  ].map(
    ([color, width]) =>
      `<g fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round">` +
      `<circle cx="25" cy="25" r="15"/><path d="M25 4v10M25 36v10M4 25h10M36 25h10"/></g>`,
  ),
  `<circle cx="25" cy="25" r="4.200" fill="#ffffff"/><circle cx="25" cy="25" r="2.800" fill="${colors.secondaryLight}"/>`,
);

export const addTab = drawing(
  64,
  64,
  `<defs><linearGradient id="fill" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${colors.primary}"/><stop offset="1" stop-color="${colors.primaryDarker}"/></linearGradient></defs>`,
  `<circle cx="32" cy="32" r="25" fill="url(#fill)"/>`,
  `<path d="M32 22v20M22 32h20" stroke="#ffffff" stroke-width="3.600" stroke-linecap="round"/>`,
);

export function medal({ light, base, dark, deep }: Metal): Drawing {
  return drawing(
    16,
    16,
    `<path d="M3.800 0h3.600l2 5.500-2.800 1.800z" fill="${colors.secondaryLight}"/><path d="M12.200 0H8.600l-2 5.500 2.800 1.800z" fill="${colors.secondary}"/>`,
    `<circle cx="8" cy="10.400" r="5.600" fill="${dark}"/><circle cx="8" cy="10.400" r="4.500" fill="${base}"/>`,
    `<path d="M8 7.300l.95 1.950 2.150.3-1.550 1.500.37 2.150L8 12.200l-1.920 1 .37-2.150-1.550-1.500 2.150-.3z" fill="${light}" stroke="${deep}" stroke-width=".35" stroke-linejoin="round"/>`,
  );
}
