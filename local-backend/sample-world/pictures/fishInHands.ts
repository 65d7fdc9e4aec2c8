/*
 * A person holding a fish is drawn in front of a landscape, with the fish to scale: its length in
 * centimetres sets its size, how far apart the hands are and how close the camera seems.
 * drawFishInHands settles these measures first, then layers body, arms, fish and fingers in one
 * group that shares a single scale. The lean of the fish also goes to drawFingers, so the fingers
 * stay on it.
 */
import { drawFish } from './fish';
import { FISH_SHAPES, type FishName } from './fishShapes';
import { drawLandscape, type Landscape } from './landscape';
import { drawHairBehind, drawHead, type Look } from './people';
import { mix, randomNumbers, times } from './svg';

/** Somebody's shoulders are 350 wide; fish are held a little towards the phone, as everybody does. */
const UNITS_PER_CENTIMETRE = 8.6;

/** The proud photo: somebody at the water with the fish in both hands. */
export function drawFishInHands(
  fish: FishName,
  length: number,
  look: Look,
  landscape: Omit<Landscape, 'foreground'>,
): string {
  const { width, height, seed } = landscape;
  // Position, lean and direction are drawn from it in this order, so swapping the lines below
  // changes the picture for a given seed.
  const random = randomNumbers(seed);
  const fishLength = length * UNITS_PER_CENTIMETRE;
  // Lists show the square in the middle. For a large fish whoever takes the photo steps back.
  const side = Math.min(width, height);
  // Up to about 71 cm the person keeps the usual size, side / 640. A fish of 120 cm is 1032 units
  // long, so with a side of 720 the unit falls from 1.125 to 0.67 and the fish fills 96 percent of
  // the square.
  const unit = Math.min(side / 640, (side * 0.96) / fishLength);
  const x = width / 2 + (random() - 0.5) * width * 0.04;
  // Once the figure has shrunk enough, its origin moves up, leaving more room for the legs. In a
  // picture 720 high the limit is a unit of 0.8, so the 120 cm fish puts it at 302 instead of 360.
  const y = height * (unit < height / 900 ? 0.42 : 0.5);
  const lean = random() * 8 - 4;
  const facing = random() > 0.5 ? 1 : -1;
  // 880 units count as the whole fish, from the mouth at 75 to 955. The middle of that is 515,
  // which is why the fish is shifted by -515 and not by half its frame.
  const scale = fishLength / 880;
  // The hands move apart with the fish but stay between 58 and 190 from the middle, so the arms
  // keep a plausible bend. A fish of 60 cm gives 165.
  const reach = Math.min(190, Math.max(58, fishLength * 0.32));
  // The mirroring by facing happens inside the rotation, so the lean keeps its direction whichever
  // way the fish looks and the fingers need not know about facing.
  return `${drawLandscape({ ...landscape, foreground: [] })}
    <g transform="translate(${x.toFixed(0)} ${y.toFixed(0)}) scale(${unit.toFixed(3)})">
      ${drawBody(look)}
      ${drawArm(look, reach, -1)}${drawArm(look, reach, 1)}
      <g transform="translate(0 172) rotate(${lean.toFixed(1)}) scale(${(scale * facing).toFixed(3)} ${scale.toFixed(3)}) translate(-515 -250)">${drawFish(FISH_SHAPES[fish], 'fish')}</g>
      ${drawFingers(look, -reach, lean)}${drawFingers(look, reach, lean)}
    </g>`;
}

function drawBody(look: Look): string {
  const { jacket, skin } = look;
  const dark = mix(jacket, '#000000', 0.22);
  const waders = mix(jacket, '#2b2f24', 0.72);
  // The legs run down to 1200, far below the jacket's hem at 440, so that the figure does not end
  // in mid-air when it is drawn small.
  return `<g transform="translate(0 -112) scale(.98)">${drawHairBehind(look)}</g>
    <path d="M-158 400L-150 1200H-14L0 560L14 1200H150L158 400Z" fill="${waders}"/>
    <path d="M-176 440C-190 170 -170 40 -92 8Q0 -22 92 8C170 40 190 170 176 440Z" fill="${jacket}"/>
    <path d="M0 20V440" stroke="${dark}" stroke-width="5"/>
    <path d="M-42 -4L0 52L42 -4L30 -22H-30Z" fill="${mix(skin, '#7a3418', 0.26)}"/>
    <path d="M-52 -6L-6 58L-36 82L-84 6ZM52 -6L6 58L36 82L84 6Z" fill="${dark}"/>
    <g transform="translate(0 -112) scale(.98)">${drawHead(look)}</g>`;
}

function drawArm({ jacket, skin }: Look, reach: number, side: 1 | -1): string {
  const dark = mix(jacket, '#000000', 0.22);
  // The elbow stays at 196 while the hand follows reach, so only the forearm changes with the
  // length of the fish.
  const [elbow, hand] = [side * 196, side * reach];
  return `<path d="M${side * 150} 60C${side * 214} 130 ${side * 226} 200 ${elbow} 240" stroke="${dark}" stroke-width="62" fill="none" stroke-linecap="round"/>
    <path d="M${elbow} 240Q${(elbow + hand) / 2} 272 ${hand} 234" stroke="${skin}" stroke-width="44" fill="none" stroke-linecap="round"/>`;
}

function drawFingers({ skin }: Look, x: number, lean: number): string {
  // Follows the slope of the leaning fish: at x 165 and a lean of 4 degrees the fingers sit 11.5
  // lower, and on the other side as much higher.
  const y = 198 + x * Math.tan((lean * Math.PI) / 180);
  const fingers = times(4, (i) => {
    const colour = mix(skin, '#7a3418', 0.08 + (i % 2) * 0.09);
    // Four fingers 21 apart, starting at -42, are centred on x to within half a unit.
    return `<rect x="${i * 21 - 42}" y="${i === 1 || i === 2 ? -13 : -6}" width="20" height="58" rx="10" fill="${colour}"/>`;
  });
  return `<g transform="translate(${x.toFixed(0)} ${y.toFixed(0)})">${fingers}</g>`;
}
