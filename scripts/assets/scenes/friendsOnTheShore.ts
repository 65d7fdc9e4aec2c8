import { framed } from './frame';
import { glow, morning, sunRoad, swell, verticalGradient } from './light';
import { friend } from './people';
import { bird, bulrushes } from './plants';

/** A bucket with the first catch of the day. */
const bucket = [
  `<g transform="translate(154 296)">`,
  `<path d="M0 -4C-7 -9 -10 -17 -16 -20 -6 -22 0 -19 3 -14 8 -19 14 -21 20 -18 13 -15 10 -9 7 -3z" fill="#f08a58"/>`,
  `<path d="M-11 -4h26l-3 22H-8z" fill="#c1cbd2"/><path d="M6 -4h9l-3 22H5z" fill="#98a5ae"/>`,
  `<ellipse cx="2" cy="-4" rx="13" ry="3" fill="#727d86"/><path d="M-11 -4a13 3 0 0 0 26 0" fill="none" stroke="#eaecee" stroke-width="1.6"/>`,
  `</g>`,
].join('');

export const friendsOnTheShore = framed(
  verticalGradient('sky', [
    [0, morning.high],
    [0.25, morning.sky],
    [0.42, morning.warm],
    [0.56, morning.horizon],
  ]) +
    verticalGradient('water', [
      [0, morning.waterFar],
      [0.16, morning.waterPale],
      [0.5, morning.water],
      [1, '#1f5f94'],
    ]) +
    verticalGradient('bank', [
      [0, '#3f8a66'],
      [0.35, '#1f5a4c'],
      [1, '#0d2f3a'],
    ]),
  [
    `<rect width="375" height="375" fill="url(#sky)"/>`,
    glow(188, 190, [142, 104, 72], morning.glow, 0.3),
    `<circle cx="188" cy="190" r="44" fill="${morning.sun}"/>`,
    `<path d="M0 184c36-16 64-20 96-6 26 10 44 14 70 14h50c30 0 50-18 80-22 30-4 50 8 79 4v30H0z" fill="${morning.farHill}"/>`,
    `<path d="M0 192c24-12 50-12 82-4 30 8 60 8 104 8s70-4 100-10c34-6 60-6 89 0v20H0z" fill="${morning.hill}"/>`,
    `<rect y="200" width="375" height="180" fill="url(#water)"/>`,
    sunRoad(188, 205, [90, 68, 80, 56, 64, 44, 52, 32, 40], morning.glint, 7.5),
    bird(92, 106, 1),
    bird(118, 92, 0.75),
    bird(290, 116, 0.8),
    swell(266, 5, 96, 0, '#2f78b0', 0.35),
    bulrushes(44, 318, [92, 116, 84], 8),
    bulrushes(312, 318, [80, 104, 70], 8),
    `<path d="M0 316c50-20 110-26 190-24s140 8 185 22v70H0z" fill="url(#bank)"/>`,
    `<path d="M0 316c50-20 110-26 190-24s140 8 185 22" stroke="#a5d39a" stroke-width="2.5" fill="none" opacity=".7"/>`,
  ].join(''),
  [
    friend({
      x: 116,
      y: 298,
      size: 1.16,
      side: -1,
      jacket: '#e8504a',
      shade: '#b93333',
      hat: '#f3dcae',
      band: '#b98d4f',
      skin: '#eeb48a',
      hair: '#5b3a24',
      tip: [24, -96],
      line: [3, 84],
    }),
    friend({
      x: 206,
      y: 300,
      size: 1.16,
      side: 1,
      jacket: '#f1b73f',
      shade: '#c88a22',
      hat: '#1d5587',
      band: '#7fb9e8',
      skin: '#d99a6c',
      hair: '#2a1c14',
      tip: [14, -118],
      line: [12, 104],
    }),
    friend({
      x: 280,
      y: 300,
      size: 1,
      side: 1,
      jacket: '#3aa374',
      shade: '#23774f',
      hat: '#ee6a55',
      band: '#ffe9cf',
      skin: '#eeb48a',
      hair: '#c98a3d',
      tip: [30, -92],
      line: [5, 78],
    }),
    bucket,
  ].join(''),
);
