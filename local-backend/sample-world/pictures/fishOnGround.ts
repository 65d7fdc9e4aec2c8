/*
 * Builds an SVG fragment of a caught fish seen from above. One seeded generator picks the ground,
 * the light, the angle and what lies beside the fish, so the order of the draws is part of the
 * result: a new draw in the middle changes the choices after it. The picture is stacked from
 * ground to thing, shadows, fish and light. Thing, shadows and fish share one coordinate system,
 * in which the fish runs from x 75 to 955, and are turned and scaled together.
 */
import { drawFish, drawSilhouette } from './fish';
import { FISH_SHAPES, type FishName } from './fishShapes';
import { drawGround, drawLight, type GroundName, type LightName, type Scene } from './grounds';
import { randomNumbers, times } from './svg';

/** Where whose photo is taken: carp on a mat, trout on the pebbles of their river. */
const CARP: readonly GroundName[] = ['grass', 'grass', 'dry grass', 'leaves', 'planks'];
/**
 * A repeated name weighs more in the draw: pebbles come up two times in four, grass and sand once
 * each.
 */
const RIVER: readonly GroundName[] = ['pebbles', 'pebbles', 'grass', 'sand'];
const OTHERS: readonly GroundName[] = ['grass', 'planks', 'leaves', 'grass', 'sand', 'dry grass'];

/**
 * Decides two things: the choice of ground and that a mat is drawn.
 */
const HEAVY: readonly FishName[] = ['crap', 'crap oglinda', 'amur', 'novac', 'somn'];
/**
 * Tested before HEAVY, so a name in both lists would get the river's ground.
 */
const OF_RIVERS: readonly FishName[] = [
  'mreana',
  'scobar',
  'clean',
  'pastrav',
  'curcubeu',
  'lipan',
];
/**
 * Does not affect the ground, so a name may also stand in OF_RIVERS, as 'clean' and 'curcubeu' do.
 */
const HUNTERS: readonly FishName[] = ['stiuca', 'salau', 'biban', 'avat', 'clean', 'curcubeu'];

const LIGHTS: readonly LightName[] = ['day', 'day', 'cloudy', 'low sun', 'day', 'flash', 'cloudy'];

/** The photo before the fish goes back: from above, with its length in centimetres. */
export function drawFishOnGround(
  fish: FishName,
  length: number,
  { width, height, seed }: Omit<Scene, 'nearness'>,
): string {
  const random = randomNumbers(seed);
  // An empty list yields undefined, which is when the second argument counts.
  const pick = <T>(from: readonly T[], otherwise: T): T =>
    from[Math.floor(random() * from.length)] ?? otherwise;
  // 50 cm gives 1, and 12.5 cm would give 2 but is held at 1.7. The limits take over below about
  // 17 cm and above about 102 cm.
  const nearness = Math.min(1.7, Math.max(0.7, Math.sqrt(50 / length)));
  const scene = { width, height, seed, nearness };
  const ground = pick(
    OF_RIVERS.includes(fish) ? RIVER : HEAVY.includes(fish) ? CARP : OTHERS,
    'grass',
  );
  const light = pick(LIGHTS, 'day');

  const side = Math.min(width, height);
  // Longer fish fill more of the picture, up to 90 cm: on a shorter side of 1000, 30 cm gives 0.88
  // and 90 cm or more gives 1.08.
  const scale = (side / 1000) * Math.min(1.08, 0.78 + length / 300);
  // An upright picture turns the fish by 34 to 70 degrees to use its height, a wide one by at most
  // 18 either way.
  const tilt = (height > width ? 52 : 0) + random() * 36 - 18;
  const turn = random() > 0.5 ? tilt : -tilt;
  // Goes into the horizontal scale only, so -1 mirrors fish and thing alike. The ruler has no
  // digits that this could spoil.
  const facing = random() > 0.5 ? 1 : -1;
  const shape = FISH_SHAPES[fish];
  const thing = HEAVY.includes(fish)
    ? drawMat(pick(MATS, MATS[0]))
    : random() > 0.62
      ? drawRuler(length)
      : HUNTERS.includes(fish)
        ? drawRod()
        : '';
  const shadow = light === 'low sun' ? 26 : 13;
  // Transforms work from right to left: the fish's middle (515, 250) goes to the origin first, so
  // scaling, mirroring and turning all happen around it.
  return `${drawGround(ground, scene)}
    <g transform="translate(${width / 2} ${height / 2}) rotate(${turn.toFixed(1)}) scale(${(scale * facing).toFixed(3)} ${scale.toFixed(3)}) translate(-515 -250)">
      ${thing}
      <g fill="#000" stroke="#000" stroke-linejoin="round">
        <g transform="translate(${shadow * 0.7} ${shadow})" fill-opacity=".2" stroke-opacity=".2" stroke-width="16">${drawSilhouette(shape)}</g>
        <g transform="translate(4 7)" fill-opacity=".34" stroke-opacity=".34" stroke-width="5">${drawSilhouette(shape)}</g>
      </g>
      ${drawFish(shape, 'fish')}
    </g>
    ${drawLight(light, scene)}`;
}

const MATS = ['#3f625a', '#43474d', '#34587a', '#5d5a3c', '#2f6b4b'] as const;

/** Heavy fish lie on a wet mat. */
function drawMat(colour: string): string {
  const seams = times(6, (i) => `M${70 + i * 178} -70V570`);
  return `<g transform="rotate(3 515 250)">
    <rect x="-50" y="-86" width="1130" height="690" rx="90" fill="#000" fill-opacity=".28"/>
    <rect x="-50" y="-100" width="1130" height="690" rx="90" fill="${colour}"/>
    <rect x="-30" y="-80" width="1090" height="650" rx="76" fill="#fff" fill-opacity=".07" stroke="#000" stroke-opacity=".4" stroke-width="5"/>
    <path d="${seams}" stroke="#000" stroke-opacity=".22" stroke-width="5"/>
    <path d="M40 30Q300 -30 620 10M240 500Q600 560 980 470" stroke="#fff" stroke-opacity=".16" stroke-width="22" stroke-linecap="round" fill="none"/></g>`;
}

/** From its mouth to the end of its tail the fish is as long as it says. */
function drawRuler(length: number): string {
  const [mouth, fishLength] = [75, 880];
  // A 40 cm fish gets 22 units per centimetre.
  const centimetre = fishLength / length;
  // Ends on a full ten at least 5 cm past the tail: 44 gives 50, 46 gives 60.
  const end = Math.ceil(length / 10 + 0.5) * 10;
  const ticks = times(end, (i) => {
    const x = (mouth + i * centimetre).toFixed(1);
    return `M${x} 400v${i % 10 === 0 ? 56 : i % 5 === 0 ? 38 : 22}`;
  });
  return `<rect x="${mouth - 24}" y="408" width="${end * centimetre + 30}" height="86" rx="6" fill="#000" fill-opacity=".3"/>
    <rect x="${mouth - 24}" y="400" width="${end * centimetre + 30}" height="86" rx="6" fill="#f6e9a8"/>
    <path d="${ticks}" stroke="#2c2a22" stroke-width="${Math.min(4, centimetre / 3).toFixed(1)}"/>`;
}

/** Laid beside the fish, to show its size. */
function drawRod(): string {
  return `<g transform="translate(0 -6) rotate(-4 500 60)">
    <path d="M-700 66H1500" stroke="#000" stroke-opacity=".28" stroke-width="16"/>
    <path d="M-700 54H700" stroke="#23282e" stroke-width="13"/>
    <rect x="620" y="36" width="190" height="36" rx="16" fill="#c99a63"/>
    <rect x="800" y="42" width="150" height="24" fill="#30353b"/>
    <rect x="950" y="34" width="330" height="40" rx="18" fill="#c99a63"/>
    <path d="M868 60V-6" stroke="#474d55" stroke-width="18"/>
    <ellipse cx="850" cy="-40" rx="66" ry="42" fill="#3a4048"/><ellipse cx="824" cy="-40" rx="38" ry="34" fill="#c3cbd1"/><ellipse cx="824" cy="-40" rx="26" ry="24" fill="#5d7f99"/>
    <path d="M900 -40q50 -10 46 -66" stroke="#8d959c" stroke-width="11" fill="none" stroke-linecap="round"/><circle cx="946" cy="-112" r="16" fill="#23282e"/></g>`;
}
