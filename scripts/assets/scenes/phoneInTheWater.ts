import type { Drawing } from '../drawing';
import { framed } from './frame';
import { glow, morning, sunRoad, swell, verticalGradient } from './light';

export const SCREEN = { x: 117, y: 62, width: 141, height: 270, corner: 20 } as const;
const MIDDLE = SCREEN.x + SCREEN.width / 2;

interface PhoneScene {
  definitions?: string;
  /** Between the lake and the phone. */
  behind: string;
  screen: string;
  /** Over everything; may reach over the window's edge. */
  front: string;
}

/** A phone that stands in a morning lake like a float. */
export function phoneInTheWater({ definitions = '', behind, screen, front }: PhoneScene): Drawing {
  return framed(
    definitions +
      `<clipPath id="screen"><rect x="${SCREEN.x}" y="${SCREEN.y}" width="${SCREEN.width}" height="${SCREEN.height}" rx="${SCREEN.corner}"/></clipPath>` +
      `<linearGradient id="case" x1="0" y1="0" x2="1" y2="0"><stop offset="0" stop-color="#2b5e8c"/><stop offset=".12" stop-color="#0a2747"/><stop offset="1" stop-color="#061c33"/></linearGradient>` +
      verticalGradient('sky', [
        [0, morning.high],
        [0.3, morning.sky],
        [0.5, morning.warm],
        [0.62, morning.horizon],
      ]) +
      verticalGradient('water', [
        [0, morning.waterFar],
        [0.2, morning.waterPale],
        [0.5, morning.water],
        [1, morning.waterNear],
      ]),
    [
      `<rect width="375" height="375" fill="url(#sky)"/>`,
      glow(MIDDLE, 234, [168, 128], morning.glow, 0.3),
      `<path d="M0 216c40-14 80-18 130-8 60 10 90-12 140-10 40 2 70 12 105 8v40H0z" fill="${morning.farHill}"/>`,
      `<path d="M0 226c30-8 60-10 96-4 60 8 110 2 160-2 40-2 80 0 119 4v20H0z" fill="${morning.hill}"/>`,
      `<rect y="234" width="375" height="145" fill="url(#water)"/>`,
      sunRoad(MIDDLE, 240, [268, 236, 252, 214, 226], morning.glint, 8),
      behind,
      rings('behind'),
      phone(screen),
      swell(292, 7, 188, 94, '#3a82bd'),
      rings('before'),
      swell(316, 8, 120, -20, '#235f94', 0.8),
      swell(334, 8, 140, 30, morning.waterNear, 0.8),
    ].join(''),
    front,
  );
}

function phone(screen: string): string {
  const { x, y, width, height, corner } = SCREEN;
  const frame = 7;
  return [
    `<rect x="${x + width + frame - 1}" y="${y + 62}" width="4" height="30" rx="2" fill="#061c33"/>`,
    `<rect x="${x - frame}" y="${y - frame}" width="${width + 2 * frame}" height="${height + 2 * frame}" rx="${corner + frame}" fill="url(#case)"/>`,
    `<g clip-path="url(#screen)">${screen}`,
    // Light on the glass.
    `<path d="M${x + width - 52} ${y - 5}h34L${x + 8} ${y + height}H${x - 30}z" fill="#ffffff" opacity=".08"/></g>`,
    `<rect x="${MIDDLE - 18}" y="${y + 6}" width="36" height="9" rx="4.5" fill="#061c33"/>`,
  ].join('');
}

/** The half of the rings behind the phone, or the one before it. */
function rings(half: 'behind' | 'before'): string {
  const ring = (rx: number, ry: number, opacity: number) =>
    `<path d="M${MIDDLE - rx} 299a${rx} ${ry} 0 0 ${half === 'before' ? 0 : 1} ${2 * rx} 0" fill="none" stroke="#ffffff" stroke-width="2.5" opacity="${opacity}"/>`;
  return ring(98, 12, 0.6) + ring(134, 20, 0.35);
}
