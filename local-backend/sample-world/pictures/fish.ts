/*
 * A FishShape, given as numbers and colours, becomes an SVG drawing of a fish facing left. Two
 * rows of heights, back and belly, describe the body; profile turns them into outline points, and
 * heightAt reads them at any place so that fins, eye, scales and marks follow the same body.
 * drawFish stacks the parts from back to front and clips the markings to the outline.
 * drawSilhouette reuses the outlines of body and tail alone.
 */
import { curve, downwards, mix, type Point, polygon, randomNumbers, times } from './svg';

/** A fish swimming to the left. Lengths are shares of the body, from the mouth to the tail's root. */
export interface FishShape {
  /** Height above and below the middle line, from the mouth to the tail's root. */
  back: readonly number[];
  /**
   * May have a different number of entries than back, since both are spread evenly over the same
   * length. Each needs at least two, because profile divides by the count minus one.
   */
  belly: readonly number[];
  colours: { back: string; side: string; belly: string; fins: string };
  dorsal: readonly Fin[];
  anal: Fin;
  /**
   * length and spread are shares of the body, and spread counts from the middle line to one tip,
   * so the whole tail is twice as high. fork is the share of the tail's own length that is cut
   * out: 0 ends straight, 0.5 cuts halfway in.
   */
  tail: { length: number; spread: number; fork: number };
  /**
   * Radius in drawing units, not a share of the body; 13 when left out. The mouth, the barbels,
   * the scales and the size of spots are in drawing units too.
   */
  eye?: number;
  mouth?: { length: number; drop: number };
  /** Length of the barbels beside the mouth. */
  barbels?: readonly number[];
  /**
   * Distance between neighbouring scales in a row. Left out or 0 means a fish without drawn
   * scales; other values must be positive, or the loops in drawScales would not advance.
   */
  scales?: number;
  /**
   * reach is the share of the belly's height that a bar covers: 0 stops near the middle line, 1
   * runs to about the lower edge.
   */
  bars?: { count: number; colour: string; reach: number };
  spots?: { count: number; colour: string; size: number; halo?: string };
}

interface Fin {
  /**
   * from and to are places along the body, 0 at the mouth and 1 at the tail's root, with from the
   * smaller. height is a share of the body's length.
   */
  from: number;
  to: number;
  height: number;
  /** How much lower it is at its end. */
  falls?: number;
  spiny?: boolean;
  /**
   * Read for dorsal fins only; the anal fin takes the common fin gradient.
   */
  colour?: string;
}

/**
 * The body runs from x 75 to 805, which leaves 195 for the tail. A tail length above about 0.267
 * would therefore pass the right edge of the frame.
 */
const LENGTH = 730;
const LEFT = 75;
const MIDDLE = 250;

/** Room for the whole fish: 1000 by 500, the fish in the middle. */
export function drawFish(shape: FishShape, id: string): string {
  const { colours } = shape;
  const outline = bodyOf(shape);
  // The gradients and the clip path are found by ids that begin with id, so two different fish in
  // one SVG document need different ids.
  const body = `url(#${id}-body)`;
  const fins = `url(#${id}-fins)`;
  const dark = mix(colours.back, '#000000', 0.35);
  // Tail, dorsal, anal and belly fins come before the body, which hides their roots. Marks,
  // scales, the side line and the shine are clipped to the outline, so they may overrun it. Head
  // and pectoral fin come last because they lie on top of the flank.
  return `<defs>
    ${downwards(`${id}-body`, [0, dark], [0.16, colours.back], [0.5, colours.side], [0.78, colours.belly], [1, mix(colours.belly, colours.side, 0.35)])}
    ${downwards(`${id}-fins`, [0, mix(colours.fins, '#000000', 0.15)], [1, mix(colours.fins, '#ffffff', 0.15)])}
    <clipPath id="${id}-clip"><path d="${outline}"/></clipPath>
  </defs>
  ${drawTail(shape, fins)}
  ${shape.dorsal.map((fin) => drawFin(fin, shape.back, -1, fin.colour ?? fins)).join('')}
  ${drawFin(shape.anal, shape.belly, 1, fins)}
  ${drawPaddle(0.42, shape.belly, fins, 70)}
  <path d="${outline}" fill="${body}"/>
  <g clip-path="url(#${id}-clip)">
    ${drawMarks(shape)}
    ${drawScales(shape)}
    <path d="${curve([
      [LEFT + 190, MIDDLE - 12],
      [LEFT + 400, MIDDLE + 2],
      [LEFT + LENGTH, MIDDLE],
    ])}" fill="none" stroke="${dark}" stroke-opacity=".35" stroke-width="2.5"/>
    <ellipse cx="${LEFT + 380}" cy="${MIDDLE - heightAt(shape.back, 0.45) * LENGTH * 0.45}" rx="300" ry="16" fill="#fff" fill-opacity=".16"/>
  </g>
  ${drawHead(shape, dark)}
  ${drawPectoral(shape, fins)}`;
}

/** Body and tail, to be filled with one colour. */
export function drawSilhouette(shape: FishShape): string {
  // Neither path sets a fill, so both take the colour of the element around them. The tail starts
  // 26 units inside the body, which keeps the two joined.
  return `<path d="${bodyOf(shape)}"/><path d="${tailOf(shape)}"/>`;
}

function bodyOf({ back, belly }: FishShape): string {
  // The path runs along the back to the tail and returns along the belly. The belly's first and
  // last points are dropped because the back already supplies both ends; otherwise the curve would
  // meet two points at the same x there.
  return curve([...profile(back, -1), ...profile(belly, 1).slice(1, -1).reverse()], true);
}

function heightAt(heights: readonly number[], share: number): number {
  // Interpolates linearly between the two nearest heights. For [0.05, 0.15, 0.1] and share 0.25
  // the place is 0.5, halfway between the first two, which gives 0.1. Shares outside 0 to 1 are
  // clamped to the ends.
  const place = Math.min(Math.max(share, 0), 1) * (heights.length - 1);
  const [a, b] = [heights[Math.floor(place)] ?? 0, heights[Math.ceil(place)] ?? 0];
  return a + (b - a) * (place % 1);
}

function profile(heights: readonly number[], side: 1 | -1): Point[] {
  return heights.map((height, index): Point => [
    LEFT + (index / (heights.length - 1)) * LENGTH,
    MIDDLE + side * height * LENGTH,
  ]);
}

function drawFin(fin: Fin, edge: readonly number[], side: 1 | -1, fill: string): string {
  const { from, to, height, falls = 0.6, spiny = false } = fin;
  // A fin from 0.4 to 0.7 gets 10 rays. The minimum of 5 serves short fins and also keeps the
  // divisions by rays - 1 away from zero.
  const rays = Math.max(5, Math.round((to - from) * 34));
  // out is the distance from the body's edge. It also moves the point towards the tail by 0.35 of
  // itself, which sweeps the fin back. The 0.012 sinks the root about 9 units into the body, so no
  // gap shows.
  const place = (share: number, out: number): Point => [
    LEFT + share * LENGTH + out * 0.35 * LENGTH,
    MIDDLE + side * (heightAt(edge, share) - 0.012 + out) * LENGTH,
  ];
  const tips = Array.from({ length: rays }, (_, i) => {
    const along = i / (rays - 1);
    // The front edge starts at 45 percent of the height and reaches full height after about 14
    // percent of the fin. From the beginning falls lowers it steadily, to 40 percent at the end
    // with the default of 0.6.
    const rise = Math.min(1, 0.45 + along * 4);
    return place(from + along * (to - from), height * rise * (1 - falls * along));
  });
  const [start, end] = [place(from, 0), place(to, 0)];
  const edgeOfFin = spiny
    ? polygon([
        start,
        ...tips.flatMap((tip, i): Point[] => {
          // Between two spines the membrane dips 9 units towards the body; side turns the dip the
          // right way for fins above and below. The last tip has no neighbour and stands alone.
          const next = tips[i + 1];
          return next ? [tip, [(tip[0] + next[0]) / 2, (tip[1] + next[1]) / 2 + side * -9]] : [tip];
        }),
        end,
      ])
    : `${curve([start, ...tips, end])}Z`;
  const lines = times(rays, (i) => {
    // Rays use the same spacing as the tips, so ray i ends exactly at tip i apart from rounding.
    const root = place(from + (i / (rays - 1)) * (to - from), 0);
    const tip = tips[i] ?? root;
    return `M${root.map(Math.round).join(' ')}L${tip.map(Math.round).join(' ')}`;
  });
  return `<path d="${edgeOfFin}" fill="${fill}" fill-opacity=".94"/>
    <path d="${lines}" stroke="#000" stroke-opacity=".22" stroke-width="2.2"/>`;
}

function tailOf({ tail, back, belly }: FishShape): string {
  const root = LEFT + LENGTH;
  const [up, down] = [heightAt(back, 1) * LENGTH, heightAt(belly, 1) * LENGTH];
  const [long, wide] = [tail.length * LENGTH, tail.spread * LENGTH];
  // The points go from the upper root around the upper tip, into the notch at the middle line and
  // back along the lower half. The notch lies at length times 1 - fork, so with a length of 146
  // units and a fork of 0.5 it is 73 behind the root.
  const tips: Point[] = [
    [root - 26, MIDDLE - up],
    [root + long * 0.45, MIDDLE - wide * 0.72],
    [root + long, MIDDLE - wide],
    [root + long * (1 - tail.fork * 0.7), MIDDLE - wide * 0.42],
    [root + long * (1 - tail.fork), MIDDLE],
    [root + long * (1 - tail.fork * 0.7), MIDDLE + wide * 0.42],
    [root + long, MIDDLE + wide],
    [root + long * 0.45, MIDDLE + wide * 0.72],
    [root - 26, MIDDLE + down],
  ];
  return curve(tips, true);
}

function drawTail(shape: FishShape, fill: string): string {
  const { tail, back } = shape;
  const root = LEFT + LENGTH;
  const up = heightAt(back, 1) * LENGTH;
  const [long, wide] = [tail.length * LENGTH, tail.spread * LENGTH];
  const rays = times(13, (i) => {
    // lean runs from -1 at the top to 1 at the bottom, with 0 for the middle ray.
    const lean = (i - 6) / 6;
    // Rays shorten towards the notch so that they stay within the tail. With length 146 and fork
    // 0.5 the outer ones reach 137 and the middle one 69.
    const reach = long * (1 - tail.fork * (1 - Math.abs(lean))) * 0.94;
    return `M${root - 6} ${MIDDLE + lean * up * 0.8}L${Math.round(root + reach)} ${Math.round(MIDDLE + lean * wide * 0.93)}`;
  });
  return `<path d="${tailOf(shape)}" fill="${fill}"/>
    <path d="${rays}" stroke="#000" stroke-opacity=".2" stroke-width="2.4"/>`;
}

function drawPaddle(at: number, edge: readonly number[], fill: string, size: number): string {
  // The start lies 10 units above the belly line, where the body drawn afterwards covers it.
  const [x, y] = [LEFT + at * LENGTH, MIDDLE + heightAt(edge, at) * LENGTH - 10];
  const points: Point[] = [
    [x, y],
    [x + size * 0.5, y + size * 0.75],
    [x + size, y + size * 0.62],
    [x + size * 0.75, y],
  ];
  return `<path d="${curve(points, true)}" fill="${fill}"/>`;
}

function drawPectoral({ belly }: FishShape, fill: string): string {
  // Attached about halfway between the middle line and the belly, just behind the gill, so the
  // whole fin lies against the flank and needs no hidden root.
  const [x, y] = [LEFT + 0.235 * LENGTH, MIDDLE + heightAt(belly, 0.23) * LENGTH * 0.52];
  const points: Point[] = [
    [x, y],
    [x + 45, y + 2],
    [x + 104, y + 36],
    [x + 84, y + 52],
    [x + 30, y + 34],
  ];
  return `<path d="${curve(points, true)}" fill="${fill}" fill-opacity=".92"/>
    <path d="M${x + 8} ${y + 8}L${x + 90} ${y + 38}M${x + 8} ${y + 12}L${x + 76} ${y + 47}" stroke="#000" stroke-opacity=".2" stroke-width="2.2"/>`;
}

function drawHead(shape: FishShape, dark: string): string {
  const { back, belly, eye = 13, mouth = { length: 34, drop: 8 }, barbels = [] } = shape;
  // The eye sits at 38 percent of the back's height near the mouth, so it moves up with a higher
  // forehead.
  const [eyeX, eyeY] = [LEFT + 0.105 * LENGTH, MIDDLE - heightAt(back, 0.1) * LENGTH * 0.38];
  const gill: Point[] = [
    [LEFT + 0.195 * LENGTH, MIDDLE - heightAt(back, 0.2) * LENGTH * 0.62],
    [LEFT + 0.232 * LENGTH, MIDDLE],
    [LEFT + 0.185 * LENGTH, MIDDLE + heightAt(belly, 0.2) * LENGTH * 0.8],
  ];
  const lip: Point[] = [
    [LEFT - 2, MIDDLE + 3],
    [LEFT + mouth.length * 0.5, MIDDLE + 3 + mouth.drop * 0.4],
    [LEFT + mouth.length, MIDDLE + 3 + mouth.drop],
  ];
  const whiskers = barbels
    .map((length, i) => {
      // Each further barbel starts 16 units behind the one before and hangs down by its own
      // length, bending forward. An empty list draws none.
      const x = LEFT + 8 + i * 16;
      const points: Point[] = [
        [x, MIDDLE + 8],
        [x - length * 0.35, MIDDLE + length * 0.5],
        [x - length * 0.2, MIDDLE + length],
      ];
      return `<path d="${curve(points)}" fill="none" stroke="${dark}" stroke-width="5" stroke-linecap="round"/>`;
    })
    .join('');
  return `${whiskers}
    <path d="${curve(gill)}" fill="none" stroke="${dark}" stroke-opacity=".55" stroke-width="5" stroke-linecap="round"/>
    <path d="${curve(lip)}" fill="none" stroke="${dark}" stroke-opacity=".8" stroke-width="4.5" stroke-linecap="round"/>
    <circle cx="${eyeX}" cy="${eyeY}" r="${eye}" fill="#e9c46a"/>
    <circle cx="${eyeX}" cy="${eyeY}" r="${eye * 0.62}" fill="#151515"/>
    <circle cx="${eyeX - eye * 0.25}" cy="${eyeY - eye * 0.28}" r="${eye * 0.2}" fill="#fff"/>`;
}

/** Rows of scales, each a small arc. */
function drawScales({ scales, back, belly }: FishShape): string {
  if (!scales) return '';
  const arcs: string[] = [];
  // Rows are 0.72 of a scale apart and odd rows shift by half a scale, so the arcs interlock. With
  // scales at 30 that is 21.6 and 15. The first column starts at share 0.21, which leaves the head
  // bare.
  for (let row = 0, y = 40; y < 460; row++, y += scales * 0.72) {
    for (let x = LEFT + 0.21 * LENGTH + (row % 2) * scales * 0.5; x < LEFT + LENGTH; x += scales) {
      const share = (x - LEFT) / LENGTH;
      const [top, bottom] = [heightAt(back, share), heightAt(belly, share)];
      // Arcs wholly outside the body are skipped to keep the path short. Those crossing the edge
      // are kept, and the clip path in drawFish trims them.
      if (y + scales < MIDDLE - top * LENGTH || y > MIDDLE + bottom * LENGTH) continue;
      arcs.push(
        `M${Math.round(x)} ${Math.round(y)}q${-scales * 0.42} ${scales * 0.36} 0 ${scales * 0.72}`,
      );
    }
  }
  // The same arcs are drawn again in white, 2.6 units to the right, which gives each dark edge a
  // light one beside it.
  return `<path d="${arcs.join('')}" fill="none" stroke="#000" stroke-opacity=".2" stroke-width="2"/>
    <path d="${arcs.join('')}" transform="translate(2.6 0)" fill="none" stroke="#fff" stroke-opacity=".15" stroke-width="2"/>`;
}

function drawMarks({ bars, spots, back, belly }: FishShape): string {
  // The seed is constant, so a shape gets the same spots in every picture, whatever the seed of
  // the photo around it.
  const random = randomNumbers(7);
  const stripes = bars
    ? times(bars.count, (i) => {
        // Five bars stand at 0.24, 0.388, 0.536, 0.684 and 0.832, so they begin behind the head
        // and stop short of the tail.
        const share = 0.24 + (i / bars.count) * 0.74;
        const x = LEFT + share * LENGTH;
        // Starts 6 units above the back, so the clipped bar meets the edge without a gap.
        const top = MIDDLE - heightAt(back, share) * LENGTH - 6;
        const length = (heightAt(back, share) + heightAt(belly, share) * bars.reach) * LENGTH;
        const points: Point[] = [
          [x - 16, top],
          [x + 16, top],
          [x + 7, top + length * 0.7],
          [x, top + length],
        ];
        return `<path d="${curve(points, true)}" fill="${bars.colour}" fill-opacity=".62"/>`;
      })
    : '';
  const dots = spots
    ? times(spots.count, () => {
        const share = 0.07 + random() * 0.9;
        const [up, down] = [heightAt(back, share), heightAt(belly, share)];
        // A random 0 lands on the back and values near 1 at 55 percent of the belly's height, so
        // the lower belly stays free of spot centres.
        const y = MIDDLE + (random() * (up + down * 0.55) - up) * LENGTH;
        const size = spots.size * (0.6 + random() * 0.7);
        const x = LEFT + share * LENGTH;
        const halo = spots.halo
          ? `<circle cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" r="${(size * 1.7).toFixed(1)}" fill="${spots.halo}" fill-opacity=".5"/>`
          : '';
        return `${halo}<ellipse cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" rx="${(size * 1.15).toFixed(1)}" ry="${size.toFixed(1)}" fill="${spots.colour}" fill-opacity=".75"/>`;
      })
    : '';
  return stripes + dots;
}
