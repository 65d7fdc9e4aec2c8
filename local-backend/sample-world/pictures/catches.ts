/*
 * Three complete scenes are built around drawFish: a fish on grass, a fish held by a person, and a
 * fish alone on a plain background. Each returns SVG elements without the enclosing svg tag and
 * places the fish the same way, by moving the centre of its 1000 by 500 frame to the origin before
 * scaling, turning and shifting it. What is written first lies underneath, so the order inside the
 * templates decides what covers what.
 */
import { drawFish } from './fish';
import { FISH_SHAPES, type FishName } from './fishShapes';
import { drawLandscape, type Landscape } from './landscape';
import { drawHairBehind, drawHead, type Look } from './people';
import { curve, downwards, mix, outwards, type Point, randomNumbers, times } from './svg';

/** A fish in the grass, seen from above. */
export function drawFishOnGrass(
  fish: FishName,
  width: number,
  height: number,
  seed: number,
): string {
  // The tilt, the blades and the daisies draw from this one sequence in turn, so an added or
  // removed call changes everything drawn after it.
  const random = randomNumbers(seed);
  const size = Math.min(width, height);
  // The frame is 1.06 times as wide as the shorter side. For 960 by 720 the scale is 0.763, which
  // makes the body of 730 units about 557 long.
  const scale = (size * 1.06) / 1000;
  // In an upright picture the fish leans steeply, from -58 to -32 degrees; otherwise it lies
  // nearly flat, from -16 to 10.
  const tilt = (height > width ? -58 : -16) + random() * 26;
  const green = ['#6f9e44', '#80a84a', '#5f9147'][seed % 3] ?? '#6f9e44';
  const blades = times(900, () => {
    const [x, y] = [random() * width, random() * height];
    // A blade measures 3.5 to 9 percent of the shorter side, so with 720 it is about 25 to 65
    // long.
    const length = size * (0.035 + random() * 0.055);
    const colour = mix(green, random() > 0.5 ? '#c9d879' : '#1f3d18', random() * 0.55);
    const points: Point[] = [
      [x, y],
      [x + (random() - 0.5) * 10, y - length * 0.6],
      [x + (random() - 0.5) * 34, y - length],
    ];
    return `<path d="${curve(points)}" stroke="${colour}" stroke-width="${(size * 0.0048).toFixed(1)}" fill="none" stroke-linecap="round"/>`;
  });
  const daisies = times(9, () => {
    // Daisies are placed in the top 24 percent or between 78 and 98 percent of the height, which
    // leaves the middle band to the fish.
    const [x, y] = [
      random() * width,
      random() > 0.5 ? random() * height * 0.24 : height * (0.78 + random() * 0.2),
    ];
    const r = size * 0.009;
    const petals = times(7, (i) => {
      const angle = (i / 7) * 2 * Math.PI;
      return `<circle cx="${(x + Math.cos(angle) * r * 1.5).toFixed(1)}" cy="${(y + Math.sin(angle) * r * 1.5).toFixed(1)}" r="${r.toFixed(1)}" fill="#fdfdf5"/>`;
    });
    return `${petals}<circle cx="${x}" cy="${y}" r="${r}" fill="#f0bd3a"/>`;
  });
  // The light is laid over grass and daisies but under the mat and the fish, so it does not tint
  // those two. The ids light and fish are fixed, so two such scenes in one SVG document would
  // share their definitions.
  return `<defs>${outwards('light', [0, '#fffbd0', 0.3], [1, '#0b1f08', 0.22])}</defs>
    <rect width="${width}" height="${height}" fill="${green}"/>${blades}${daisies}
    <rect width="${width}" height="${height}" fill="url(#light)"/>
    ${drawMat(width, height, size, tilt, seed)}
    <g transform="translate(${width / 2} ${height / 2}) rotate(${tilt}) scale(${scale}) translate(-500 -250)">
      <ellipse cx="490" cy="392" rx="400" ry="34" fill="#000" fill-opacity=".3"/>
      ${drawFish(FISH_SHAPES[fish], 'fish')}
    </g>`;
}

/** Carp anglers lay the fish on a wet mat. */
function drawMat(width: number, height: number, size: number, tilt: number, seed: number): string {
  // Odd seeds have no mat. With an even seed it is turned 3 degrees further than the fish, so that
  // the two do not look aligned.
  if (seed % 2 === 1) return '';
  const [w, h] = [size * 1.1, size * 0.62];
  return `<g transform="translate(${width / 2} ${height / 2}) rotate(${tilt + 3})">
    <rect x="${-w / 2}" y="${-h / 2 + 10}" width="${w}" height="${h}" rx="${h * 0.14}" fill="#000" fill-opacity=".25"/>
    <rect x="${-w / 2}" y="${-h / 2}" width="${w}" height="${h}" rx="${h * 0.14}" fill="#2f4a45"/>
    <rect x="${-w / 2 + 16}" y="${-h / 2 + 16}" width="${w - 32}" height="${h - 32}" rx="${h * 0.1}" fill="#3f625a" stroke="#23393a" stroke-width="4"/>
    <path d="${times(6, (i) => `M${-w / 2 + (i + 1) * (w / 7)} ${-h / 2 + 18}V${h / 2 - 18}`)}" stroke="#23393a" stroke-opacity=".5" stroke-width="4"/></g>`;
}

/** The proud photo: somebody at the water with the fish in both hands. */
export function drawFishInHands(
  fish: FishName,
  look: Look,
  landscape: Omit<Landscape, 'foreground'>,
): string {
  const { width, height } = landscape;
  const size = Math.min(width, height);
  // The person is drawn in units of which 640 fill the shorter side: with 720 one unit is 1.125.
  const unit = size / 640;
  const [x, y] = [width / 2, height / 2];
  const { jacket, skin } = look;
  const dark = mix(jacket, '#000000', 0.22);
  const fingers = (left: number) =>
    times(4, (i) => {
      const at = left + i * 21;
      // The two middle fingers start 7 higher than the outer ones, and the skin tone alternates so
      // that neighbours stay distinct.
      return `<rect x="${at}" y="${-6 - (i === 1 || i === 2 ? 7 : 0)}" width="20" height="58" rx="10" fill="${mix(skin, '#7a3418', 0.08 + (i % 2) * 0.09)}"/>`;
    });
  // Hair behind the head comes before the jacket, and the head after the collar. The arms precede
  // the fish and the fingers follow it, which makes the hands close around the body.
  return `${drawLandscape({ ...landscape, foreground: [] })}
    <g transform="translate(${x} ${y}) scale(${unit})">
      <g transform="translate(0 -112) scale(.98)">${drawHairBehind(look)}</g>
      <path d="M-176 420C-190 170 -170 40 -92 8Q0 -22 92 8C170 40 190 170 176 420Z" fill="${jacket}"/>
      <path d="M0 20V420" stroke="${dark}" stroke-width="5"/>
      <path d="M-42 -4L0 52L42 -4L30 -22H-30Z" fill="${mix(skin, '#7a3418', 0.26)}"/>
      <path d="M-52 -6L-6 58L-36 82L-84 6ZM52 -6L6 58L36 82L84 6Z" fill="${dark}"/>
      <g transform="translate(0 -112) scale(.98)">${drawHead(look)}</g>
      <path d="M-150 60C-214 130 -226 210 -178 244" stroke="${dark}" stroke-width="62" fill="none" stroke-linecap="round"/>
      <path d="M150 60C214 130 226 210 178 244" stroke="${dark}" stroke-width="62" fill="none" stroke-linecap="round"/>
      <path d="M-196 236Q-150 282 -110 250M196 236Q150 282 110 250" stroke="${skin}" stroke-width="44" fill="none" stroke-linecap="round"/>
      <g transform="translate(0 168) rotate(-3) scale(.66) translate(-500 -250)">${drawFish(FISH_SHAPES[fish], 'fish')}</g>
      <g transform="translate(-184 206)">${fingers(0)}</g><g transform="translate(96 200)">${fingers(0)}</g>
    </g>`;
}

/** The fish alone, as in a field guide. */
export function drawSpecies(fish: FishName, width: number, height: number): string {
  // Only the width sets the scale, so the height should be about half of it. At 640 by 320 the
  // frame becomes roughly 602 by 301 and just fits.
  const scale = (width * 0.94) / 1000;
  return `<defs>${downwards('paper', [0, '#eef5f4'], [1, '#cfe1e4'])}</defs>
    <rect width="${width}" height="${height}" fill="url(#paper)"/>
    <ellipse cx="${width / 2}" cy="${height * 0.8}" rx="${width * 0.34}" ry="${height * 0.03}" fill="#24424f" fill-opacity=".14"/>
    <g transform="translate(${width / 2} ${height / 2}) scale(${scale}) translate(-500 -250)">${drawFish(FISH_SHAPES[fish], 'fish')}</g>`;
}
