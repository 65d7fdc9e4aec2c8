export interface Friend {
  x: number;
  y: number;
  size: number;
  /** 1 holds the rod in the right hand, -1 in the left. */
  side: 1 | -1;
  jacket: string;
  shade: string;
  hat: string;
  band: string;
  skin: string;
  hair: string;
  /** The rod's tip, seen from the hand; the line hangs from it. */
  tip: [x: number, y: number];
  line: [x: number, y: number];
}

const RIM = '#ffe9cf';

/** Someone who sits on the shore and looks at the water, seen from behind, the sun in front. */
export function friend(one: Friend): string {
  const { x, y, size, side, jacket, shade, hat, band, skin, hair } = one;
  const [tipX, tipY] = [25 + one.tip[0], -24 + one.tip[1]];
  const [lineX, lineY] = one.line;
  return [
    `<g transform="translate(${x} ${y}) scale(${size * side} ${size})">`,
    // Rod, reel, line and float.
    `<path d="M21 -14L28 -29" stroke="#3b2a1e" stroke-width="3.600" stroke-linecap="round"/>`,
    `<path d="M25 -24Q${25 + one.tip[0] * 0.45} ${-24 + one.tip[1] * 0.75} ${tipX} ${tipY}" stroke="#3b2a1e" stroke-width="1.700" fill="none" stroke-linecap="round"/>`,
    `<path d="M${tipX} ${tipY}q${lineX * 0.2} ${lineY * 0.6} ${lineX} ${lineY}" stroke="#ffffff" stroke-width=".8" fill="none" opacity=".9"/>`,
    `<ellipse cx="${tipX + lineX}" cy="${tipY + lineY + 1}" rx="8" ry="1.800" fill="none" stroke="#ffffff" stroke-width=".9" opacity=".7"/>`,
    `<path d="M${tipX + lineX - 2.5} ${tipY + lineY}a2.500 3.500 0 0 1 5 0z" fill="#ee4c4c"/>`,
    // A folding chair.
    `<path d="M-19 -2L-25 18M19 -2L25 18M-20 16L18 -1M20 16L-18 -1" stroke="#0a2747" stroke-width="2.600" stroke-linecap="round" fill="none"/>`,
    // The far arm, the back and the arm with the rod.
    `<path d="M-13 -46c-8 2-11 10-12 22-.5 6 3 9 7 9l4-10z" fill="${shade}"/>`,
    `<path d="M-8 -49C-16 -47 -20 -41 -20 -31L-21 -2C-12 3 12 3 21 -2L20 -31C20 -41 16 -47 8 -49z" fill="${jacket}"/>`,
    `<path d="M-19.500 -20c12 4 27 4 39 0v3.500c-12 4-27 4-39 0z" fill="${shade}" opacity=".55"/>`,
    `<path d="M0 -46V0" stroke="${shade}" stroke-width="1.200" opacity=".7"/>`,
    `<path d="M12 -47c9 2 13 9 15 20 .4 2.500-1 4.500-3.500 5l-7 1.500c-3-7-5-17-4.500-26.500z" fill="${shade}"/>`,
    `<circle cx="25" cy="-23" r="3.900" fill="${skin}"/>`,
    // Light on the shoulders.
    `<path d="M-18.500 -39c2-5 5.500-8 10.500-9M18 -45c3 1.600 5.500 5 7 10" stroke="${RIM}" stroke-width="1.500" fill="none" stroke-linecap="round" opacity=".8"/>`,
    // Neck, ears, hair, collar and hat.
    `<path d="M-5 -58h10v10c-2 2.500-8 2.500-10 0z" fill="${skin}"/>`,
    `<path d="M-8.500 -48.500c4-3 13-3 17 0l-1.500 4c-4 2-10 2-14 0z" fill="${shade}"/>`,
    `<circle cx="-10" cy="-62" r="2.400" fill="${skin}"/><circle cx="10" cy="-62" r="2.400" fill="${skin}"/>`,
    `<path d="M-9.500 -68h19v7c0 5-3.500 8.500-9.500 8.500s-9.500-3.500-9.500-8.500z" fill="${hair}"/>`,
    `<path d="M-10.500 -68c0-9.500 4-14 10.500-14s10.500 4.500 10.500 14c4 .7 6.500 1.900 6.500 3.200 0 2.700-34 2.700-34 0 0-1.300 2.500-2.500 6.500-3.200z" fill="${hat}"/>`,
    `<path d="M-10.700 -70.500c7 1.800 14.400 1.800 21.400 0l.4 3.500c-7 1.600-15.200 1.600-22.200 0z" fill="${band}"/>`,
    `<path d="M-7 -79c2-1.700 4.300-2.400 7-2.400s5 .7 7 2.400" stroke="${RIM}" stroke-width="1.400" fill="none" stroke-linecap="round" opacity=".8"/>`,
    `</g>`,
  ].join('');
}
