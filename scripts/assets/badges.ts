/*
 * Composes badges as SVG drawings from an emblem and a set of colours. Each one stacks its layers
 * from back to front: disc, face, any waves, then the emblem in white. The large and reward badges
 * also lay a darker copy of the emblem slightly lower as its shadow. Gradient and clip ids repeat
 * between badges, so each drawing has to stay an SVG document of its own.
 */
import { drawing, type Drawing } from './drawing';
import type { Emblem } from './emblems';

/** The metal of a badge, from its light side to its shadow. */
export interface Metal {
  /**
   * Lights the start of the rim's gradient and fills the thin ring between rim and face.
   */
  light: string;
  base: string;
  dark: string;
  /**
   * Colours the waves and the emblem's shadow, both drawn half transparent over the face.
   */
  deep: string;
  /** How many notches the rim has: the better the metal, the finer its edge. */
  notches: number;
}

export const bronze: Metal = {
  light: '#f3d3b5',
  base: '#c8946a',
  dark: '#99683f',
  deep: '#623e22',
  notches: 0,
};
export const silver: Metal = {
  light: '#f6f8fc',
  base: '#b6bccd',
  dark: '#868da3',
  deep: '#555c72',
  notches: 12,
};
export const gold: Metal = {
  light: '#fff2c4',
  base: '#f1c75b',
  dark: '#d49a2a',
  deep: '#8f5d10',
  notches: 24,
};
/**
 * Also recognised by identity: largeBadge leaves out the gleam for this very object, so a copy
 * with equal colours would get one.
 */
export const gray: Metal = {
  light: '#f3f5f6',
  base: '#dde3e7',
  dark: '#c9d1d7',
  deep: '#a8b1b9',
  notches: 0,
};

/**
 * Two decimals keep the path text short; a notched edge has hundreds of points.
 */
const round = (value: number) => Math.round(value * 100) / 100;

/** A disc whose edge swings softly in and out. */
export function notchedDisc(
  centre: number,
  radius: number,
  notches: number,
  depth: number,
): string {
  // Two half circles, because an SVG arc that ends where it starts draws nothing.
  if (notches === 0) {
    return `M${centre - radius} ${centre}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0z`;
  }
  // Twelve points for each notch make the straight pieces look like a curve: 24 notches give 288
  // points.
  const steps = notches * 12;
  const points = Array.from({ length: steps }, (_, step) => {
    // Starts at the top. With a notch count divisible by four, as 12 and 24 are, the edge is at
    // its full radius there.
    const angle = (step / steps) * 2 * Math.PI - Math.PI / 2;
    // Swings between the radius and the radius less the depth. For 39 and 2.6 that is 39 down to
    // 36.4, still well outside the ring of 31.5 drawn over it.
    const reach = radius - depth / 2 + (depth / 2) * Math.cos(notches * angle);
    return `${round(centre + reach * Math.cos(angle))} ${round(centre + reach * Math.sin(angle))}`;
  });
  return `M${points.join('L')}z`;
}

export function largeBadge(emblem: Emblem, metal: Metal): Drawing {
  const { light, base, dark, deep, notches } = metal;
  // Brings the emblem's point 24, 24 to 40, 39: 18.4 + 24 × 0.9 = 40 across and 17.4 + 21.6 = 39
  // down, a little above the middle to leave room for the shadow.
  const sign = 'translate(18.4 17.4) scale(.9)';
  return drawing(
    80,
    80,
    `<defs>` +
      `<linearGradient id="rim" x1=".15" y1="0" x2=".85" y2="1"><stop offset="0" stop-color="${light}"/><stop offset=".5" stop-color="${base}"/><stop offset="1" stop-color="${dark}"/></linearGradient>` +
      `<linearGradient id="face" x1=".2" y1="0" x2=".8" y2="1"><stop offset="0" stop-color="${dark}"/><stop offset="1" stop-color="${base}"/></linearGradient>` +
      `<clipPath id="inside"><circle cx="40" cy="40" r="30"/></clipPath></defs>`,
    `<path d="${notchedDisc(40, 39, notches, 2.6)}" fill="url(#rim)"/>`,
    `<circle cx="40" cy="40" r="31.5" fill="${light}"/>`,
    `<circle cx="40" cy="40" r="30" fill="url(#face)"/>`,
    `<g clip-path="url(#inside)">`,
    `<path d="M5 53c9-4.5 18-4.5 27 0s18 4.5 27 0 18-4.5 27 0v30H5z" fill="${deep}" opacity=".28"/>`,
    `<path d="M-4 61c9-4.5 18-4.5 27 0s18 4.5 27 0 18-4.5 27 0v30H-4z" fill="${deep}" opacity=".28"/>`,
    `</g>`,
    `<g transform="translate(0 1.6)" opacity=".45"><g transform="${sign}">${emblem({ shape: deep, detail: deep })}</g></g>`,
    `<g transform="${sign}">${emblem({ shape: '#ffffff', detail: dark })}</g>`,
    metal === gray
      ? ''
      : `<path d="M13.5 32a28 28 0 0 1 15-17.5" stroke="#ffffff" stroke-opacity=".55" stroke-width="2" stroke-linecap="round" fill="none"/>`,
  );
}

/**
 * Leaves out rim, notches, waves and shadow. The white disc shows 1.2 units around the face, and
 * the emblem's point 24, 24 lands in the middle, as 4.8 + 24 × 0.3 = 12.
 */
export function smallBadge(emblem: Emblem, { base, dark }: Metal): Drawing {
  return drawing(
    24,
    24,
    `<defs><linearGradient id="face" x1=".2" y1="0" x2=".8" y2="1"><stop offset="0" stop-color="${base}"/><stop offset="1" stop-color="${dark}"/></linearGradient></defs>`,
    `<circle cx="12" cy="12" r="12" fill="#ffffff"/>`,
    `<circle cx="12" cy="12" r="10.8" fill="url(#face)"/>`,
    `<g transform="translate(4.8 4.8) scale(.3)">${emblem({ shape: '#ffffff', detail: dark })}</g>`,
  );
}

/** The badge of a way to win points. */
export function rewardBadge(emblem: Emblem, enabled = true): Drawing {
  // Both lists must keep the order of the names on the left: the two ends of the gradient, the
  // waves, then the shadow.
  const [top, bottom, wave, deep] = enabled
    ? ['#5ea8e2', '#144a75', '#061c33', '#0a3154']
    : ['#dde3e7', '#b4bec6', '#8d98a1', '#a8b1b9'];
  // Puts the emblem's point 24, 24 at 54, 51, since 24 × 1.15 = 27.6 is added to each offset.
  const sign = 'translate(26.4 23.4) scale(1.15)';
  // The plus in the corner is drawn last, over the disc's edge, and its white ring parts it from
  // the water. Its strokes cross at 88, 86, the centre of its circle, so they have to move
  // together.
  return drawing(
    108,
    108,
    `<defs><linearGradient id="water" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>` +
      `<clipPath id="inside"><circle cx="54" cy="54" r="46"/></clipPath></defs>`,
    `<circle cx="54" cy="54" r="51" fill="${top}" opacity=".25"/>`,
    `<circle cx="54" cy="54" r="46" fill="url(#water)"/>`,
    `<g clip-path="url(#inside)">`,
    `<circle cx="54" cy="38" r="40" fill="#ffffff" opacity=".07"/><circle cx="54" cy="38" r="28" fill="#ffffff" opacity=".08"/>`,
    `<path d="M0 72c9-4.5 18-4.5 27 0s18 4.5 27 0 18-4.5 27 0 18 4.5 27 0v40H0z" fill="${wave}" opacity=".25"/>`,
    `<path d="M-12 82c9-4.5 18-4.5 27 0s18 4.5 27 0 18-4.5 27 0 18 4.5 27 0 18-4.5 27 0v40H-12z" fill="${wave}" opacity=".25"/>`,
    `</g>`,
    `<g transform="translate(0 2)" opacity=".4"><g transform="${sign}">${emblem({ shape: deep, detail: deep })}</g></g>`,
    `<g transform="${sign}">${emblem({ shape: '#ffffff', detail: enabled ? '#2f78b0' : '#c1cbd2' })}</g>`,
    `<circle cx="88" cy="86" r="14.5" fill="#ffffff"/><circle cx="88" cy="86" r="12" fill="${enabled ? '#ee4c4c' : '#a8b1b9'}"/>`,
    `<path d="M82 86h12M88 80v12" stroke="#ffffff" stroke-width="3" stroke-linecap="round"/>`,
  );
}
