import { carp, carpDefinitions } from './carp';
import { framed } from './frame';
import { glow, morning, sunRoad, swell, verticalGradient } from './light';

const STAR = 'M0-9.5l2.9 5.9 6.500.95-4.7 4.6 1.1 6.45L0 5.35l-5.8 3.05 1.1-6.45-4.7-4.6 6.5-.95z';

/** Five stars in an arc over the window. */
const stars = [-2, -1, 0, 1, 2]
  .map((place) => {
    const angle = (place * 17.5 * Math.PI) / 180;
    const x = 187.5 + 160 * Math.sin(angle);
    const y = 190 - 160 * Math.cos(angle);
    const scale = 1.9 - Math.abs(place) * 0.2;
    const drawn = (color: string, width: number) =>
      `<path d="${STAR}" fill="${color}" stroke="${color}" stroke-width="${width}" stroke-linejoin="round"/>`;
    return `<g transform="translate(${x} ${y}) rotate(${place * 14}) scale(${scale})">${drawn('#ffffff', 6)}${drawn('#f7b733', 2.4)}</g>`;
  })
  .join('');

const drop = (x: number, y: number, size: number, turn: number) =>
  `<path transform="translate(${x} ${y}) rotate(${turn}) scale(${size})" d="M0-7C2.5-2.5 4 0 4 2.5a4 4 0 0 1-8 0C-4 0-2.5-2.5 0-7z" fill="#ffffff"/>`;

/** Where the fish came out of the water. */
const splash = [
  `<g transform="translate(26 4)">`,
  `<ellipse cx="112" cy="292" rx="74" ry="13" fill="none" stroke="#ffffff" stroke-width="2.5" opacity=".45"/>`,
  `<ellipse cx="112" cy="290" rx="48" ry="9" fill="#d9eefc" opacity=".75"/>`,
  `<path d="M66 290c-6-16-12-24-22-31 14 2 23 8 30 17-1-16-5-28-12-40 14 10 21 22 25 36 2-14 7-26 15-35 0 12 1 22 4 32 5-14 14-25 28-33-7 13-10 24-10 36 8-9 18-15 33-16-12 7-19 17-24 34-8 9-60 9-67 0z" fill="#ffffff"/>`,
  `<path d="M76 290c-3-11-7-18-13-24 9 3 15 9 19 16 1-9 4-17 8-23 2 8 4 15 8 21 4-9 10-16 17-21-4 9-5 16-5 23 5-5 11-9 19-11-7 6-11 12-13 20-8 5-34 5-40-1z" fill="#bfe0f7"/>`,
  drop(48, 236, 0.9, -25),
  drop(72, 218, 0.7, -12),
  drop(150, 232, 0.9, 20),
  drop(172, 252, 0.7, 32),
  drop(104, 226, 0.6, 4),
  drop(34, 256, 0.6, -40),
  `</g>`,
].join('');

export const leapingCarp = framed(
  carpDefinitions +
    verticalGradient('sky', [
      [0, morning.high],
      [0.34, morning.sky],
      [0.52, morning.warm],
      [0.66, morning.horizon],
    ]) +
    verticalGradient('water', [
      [0, morning.waterFar],
      [0.14, morning.waterPale],
      [0.42, morning.water],
      [1, morning.waterNear],
    ]),
  [
    `<rect width="375" height="375" fill="url(#sky)"/>`,
    glow(205, 178, [150, 118], morning.glow, 0.3),
    `<circle cx="205" cy="178" r="88" fill="#ffe9cf"/><circle cx="205" cy="178" r="70" fill="#ffd3ab"/>`,
    `<path d="M0 222c40-20 70-22 104-10 30 10 52-10 92-8 40 2 60 14 94 8 30-6 60-16 85-10v50H0z" fill="${morning.farHill}"/>`,
    `<path d="M0 232c30-8 60-14 96-6 40 8 70 2 104 4 50 2 110-12 175-6v30H0z" fill="${morning.hill}"/>`,
    `<rect y="240" width="375" height="140" fill="url(#water)"/>`,
    sunRoad(205, 246, [120, 96, 108, 76, 60], morning.glint),
    swell(284, 7, 90, 10, morning.water, 0.55),
    swell(304, 8, 110, -30, '#2f78b0', 0.6),
    swell(326, 9, 130, 20, morning.waterNear, 0.75),
  ].join(''),
  [stars, splash, `<g transform="translate(72 188) rotate(-36) scale(1.24)">${carp}</g>`].join(''),
);
