import { curve, mix, type Point, times } from './svg';

export interface Look {
  skin: string;
  hair: string;
  style: 'short' | 'curly' | 'long' | 'bob' | 'bun' | 'bald';
  hat?: { kind: 'cap' | 'beanie' | 'bucket'; colour: string };
  beard?: 'full' | 'moustache' | 'stubble';
  glasses?: boolean;
  jacket: string;
}

/** Head and shoulders around the middle of the face; 200 wide at the ears. */
export function drawPerson(look: Look): string {
  return `${drawHairBehind(look)}${drawShoulders(look)}${drawHead(look)}`;
}

export function drawHead(look: Look): string {
  const { skin, hair, beard, glasses } = look;
  const shade = mix(skin, '#7a3418', 0.22);
  const line = mix(skin, '#2a0f08', 0.72);
  const face: Point[] = [
    [-78, -40],
    [-80, 10],
    [-62, 72],
    [0, 108],
    [62, 72],
    [80, 10],
    [78, -40],
    [48, -92],
    [-48, -92],
  ];
  const beards = {
    full: `<path d="M-78 8C-76 70 -52 122 0 124C52 122 76 70 78 8C62 36 46 32 30 30C14 24 -14 24 -30 30C-46 32 -62 36 -78 8Z" fill="${hair}"/>`,
    moustache: `<path d="M0 37C-14 28 -36 32 -46 50C-30 54 -12 52 0 46C12 52 30 54 46 50C36 32 14 28 0 37Z" fill="${hair}"/>`,
    stubble: `<path d="M-76 14C-72 66 -46 108 0 109C46 108 72 66 76 14C58 40 40 32 0 32C-40 32 -58 40 -76 14Z" fill="${hair}" fill-opacity=".17"/>`,
  };
  return `<ellipse cx="-80" cy="4" rx="14" ry="21" fill="${shade}"/><ellipse cx="80" cy="4" rx="14" ry="21" fill="${shade}"/>
    <path d="${curve(face, true)}" fill="${skin}"/>
    <ellipse cx="-44" cy="34" rx="17" ry="11" fill="#e0604a" fill-opacity=".2"/><ellipse cx="44" cy="34" rx="17" ry="11" fill="#e0604a" fill-opacity=".2"/>
    ${beard ? beards[beard] : ''}
    <path d="M-50 -24Q-33 -36 -17 -26M50 -24Q33 -36 17 -26" stroke="${mix(hair, '#2a160c', 0.35)}" stroke-width="7" fill="none" stroke-linecap="round"/>
    <ellipse cx="-32" cy="-4" rx="7.5" ry="9" fill="#2a1d18"/><ellipse cx="32" cy="-4" rx="7.5" ry="9" fill="#2a1d18"/>
    <circle cx="-29.500" cy="-7" r="2.6" fill="#fff"/><circle cx="34.500" cy="-7" r="2.6" fill="#fff"/>
    <path d="M-2 -2Q-12 24 2 25" stroke="${shade}" stroke-width="6" fill="none" stroke-linecap="round"/>
    <path d="M-27 52Q0 82 27 52Q0 58 -27 52Z" fill="#fff" stroke="${line}" stroke-width="3.500" stroke-linejoin="round"/>
    ${drawHair(look)}
    ${glasses ? `<g fill="#fff" fill-opacity=".14" stroke="#2b2b30" stroke-width="5"><rect x="-56" y="-24" width="46" height="38" rx="15"/><rect x="10" y="-24" width="46" height="38" rx="15"/><path d="M-10 -8Q0 -14 10 -8M-56 -10L-78 -14M56 -10L78 -14"/></g>` : ''}
    ${look.hat ? drawHat(look.hat) : ''}`;
}

/** What falls behind the shoulders. */
export function drawHairBehind({ hair, style }: Look): string {
  const dark = mix(hair, '#000000', 0.18);
  if (style === 'long') {
    return `<path d="M-88 -30C-104 60 -108 130 -96 190H96C108 130 104 60 88 -30C70 -110 -70 -110 -88 -30Z" fill="${dark}"/>`;
  }
  if (style === 'bob')
    return `<path d="M-92 -30C-108 40 -104 92 -78 106H78C104 92 108 40 92 -30C70 -112 -70 -112 -92 -30Z" fill="${dark}"/>`;
  if (style === 'bun') return `<circle cx="0" cy="-122" r="36" fill="${dark}"/>`;
  return '';
}

function drawHair({ hair, style, hat }: Look): string {
  if (style === 'bald') return '';
  const sides = `<path d="M-82 -2C-92 -54 -78 -84 -66 -84C-72 -60 -74 -30 -74 -6ZM82 -2C92 -54 78 -84 66 -84C72 -60 74 -30 74 -6Z" fill="${hair}"/>`;
  if (hat) return sides;
  if (style === 'curly') {
    const curls = times(11, (i) => {
      const angle = Math.PI * (1.03 + (i / 10) * 0.94);
      return `<circle cx="${(Math.cos(angle) * 80).toFixed(0)}" cy="${(-22 + Math.sin(angle) * 78).toFixed(0)}" r="27" fill="${hair}"/>`;
    });
    return `${curls}<ellipse cx="0" cy="-84" rx="62" ry="24" fill="${hair}"/>`;
  }
  const fringe = {
    short:
      'M-84 -18C-96 -92 -52 -128 4 -124C64 -122 94 -84 84 -18C76 -44 66 -62 50 -70C20 -56 -30 -58 -56 -72C-70 -58 -78 -40 -84 -18Z',
    long: 'M-88 10C-100 -84 -56 -124 0 -122C56 -124 100 -84 88 10C80 -30 64 -66 12 -84C-20 -60 -66 -44 -88 10Z',
    bob: 'M-90 20C-102 -84 -56 -126 0 -124C56 -126 102 -84 90 20C80 -14 78 -50 62 -62C20 -52 -30 -52 -64 -62C-78 -44 -80 -14 -90 20Z',
    bun: 'M-84 -14C-94 -88 -50 -120 0 -118C50 -120 94 -88 84 -14C74 -56 48 -82 0 -84C-48 -82 -74 -56 -84 -14Z',
  };
  return `<path d="${fringe[style]}" fill="${hair}"/>`;
}

function drawHat({ kind, colour }: NonNullable<Look['hat']>): string {
  const dark = mix(colour, '#000000', 0.28);
  switch (kind) {
    case 'cap':
      return `<path d="M-88 -48C-92 -116 -46 -140 0 -140C46 -140 92 -116 88 -48Z" fill="${colour}"/>
        <path d="M-92 -50Q0 -88 92 -50Q104 -32 84 -34Q0 -62 -84 -34Q-104 -32 -92 -50Z" fill="${dark}"/>
        <circle cx="0" cy="-98" r="17" fill="#fff" fill-opacity=".85"/>
        <path d="M-9 -98q9 -10 17 0q-8 10 -17 0M7 -98l7 -5v10z" fill="${dark}"/>`;
    case 'beanie':
      return `<path d="M-86 -46C-94 -124 -46 -150 0 -150C46 -150 94 -124 86 -46Z" fill="${colour}"/>
        <rect x="-92" y="-70" width="184" height="34" rx="15" fill="${dark}"/><circle cx="0" cy="-154" r="17" fill="${dark}"/>`;
    case 'bucket':
      return `<path d="M-70 -66C-72 -128 -42 -142 0 -142C42 -142 72 -128 70 -66Z" fill="${colour}"/>
        <path d="M-72 -80H72L108 -34Q0 -66 -108 -34Z" fill="${dark}"/>`;
  }
}

function drawShoulders({ skin, jacket }: Look): string {
  const dark = mix(jacket, '#000000', 0.22);
  return `<path d="M-34 70V182H34V70Z" fill="${mix(skin, '#7a3418', 0.3)}"/>
    <path d="M-200 330C-196 190 -150 150 -44 128Q0 168 44 128C150 150 196 190 200 330Z" fill="${jacket}"/>
    <path d="M-46 126L-4 176L-34 204L-70 138ZM46 126L4 176L34 204L70 138Z" fill="${dark}"/>
    <path d="M0 176V330" stroke="${dark}" stroke-width="5"/>`;
}

const SKINS = ['#f1c7a3', '#e6b08a', '#d99d74', '#f6d5ba', '#c98a63'] as const;
const HAIRS = [
  '#3a241a',
  '#1f1a1c',
  '#6b4423',
  '#a06a34',
  '#8d8d8f',
  '#c9c6bf',
  '#5a2d1c',
] as const;
const JACKETS = [
  '#3f6b4c',
  '#2f5d83',
  '#b4552f',
  '#5b4a78',
  '#c99532',
  '#3a4250',
  '#8a3b45',
  '#4d8a8a',
] as const;
const HATS = ['#2f5d83', '#4c5b3a', '#b4552f', '#30343c', '#c99532'] as const;

const BEARDS = ['full', 'none', 'moustache', 'stubble', 'none'] as const;
const HAT_KINDS = ['cap', 'none', 'bucket', 'none', 'beanie', 'none', 'cap'] as const;

/** A friendly face for each number. */
export function lookOf(index: number, isWoman: boolean): Look {
  const pick = <T>(from: readonly [T, ...T[]], step: number): T =>
    from[(index * step + (index >> 2)) % from.length] ?? from[0];
  const hat = pick(HAT_KINDS, isWoman ? 5 : 2);
  const beard = isWoman ? 'none' : pick(BEARDS, 2);
  return {
    skin: pick(SKINS, 3),
    hair: pick(HAIRS, 5),
    jacket: pick(JACKETS, 3),
    glasses: index % 5 === 2,
    style: isWoman
      ? pick(['long', 'bob', 'bun', 'bob'], 1)
      : pick(['short', 'short', 'curly', 'bald'], 1),
    hat: hat === 'none' ? undefined : { kind: hat, colour: pick(HATS, 2) },
    beard: beard === 'none' ? undefined : beard,
  };
}
