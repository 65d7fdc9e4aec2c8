interface Friend {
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
    `<path d="M21 -14L28 -29" stroke="#3b2a1e" stroke-width="3.6" stroke-linecap="round"/>`,
    `<path d="M25 -24Q${25 + one.tip[0] * 0.45} ${-24 + one.tip[1] * 0.75} ${tipX} ${tipY}" stroke="#3b2a1e" stroke-width="1.7" fill="none" stroke-linecap="round"/>`,
    `<path d="M${tipX} ${tipY}q${lineX * 0.2} ${lineY * 0.6} ${lineX} ${lineY}" stroke="#ffffff" stroke-width=".8" fill="none" opacity=".9"/>`,
    `<ellipse cx="${tipX + lineX}" cy="${tipY + lineY + 1}" rx="8" ry="1.8" fill="none" stroke="#ffffff" stroke-width=".9" opacity=".7"/>`,
    `<path d="M${tipX + lineX - 2.5} ${tipY + lineY}a2.5 3.5 0 0 1 5 0z" fill="#ee4c4c"/>`,
    // A folding chair.
    `<path d="M-19 -2L-25 18M19 -2L25 18M-20 16L18 -1M20 16L-18 -1" stroke="#0a2747" stroke-width="2.6" stroke-linecap="round" fill="none"/>`,
    // The far arm, the back and the arm with the rod.
    `<path d="M-13 -46c-8 2-11 10-12 22-.5 6 3 9 7 9l4-10z" fill="${shade}"/>`,
    `<path d="M-8 -49C-16 -47 -20 -41 -20 -31L-21 -2C-12 3 12 3 21 -2L20 -31C20 -41 16 -47 8 -49z" fill="${jacket}"/>`,
    `<path d="M-19.5 -20c12 4 27 4 39 0v3.5c-12 4-27 4-39 0z" fill="${shade}" opacity=".55"/>`,
    `<path d="M0 -46V0" stroke="${shade}" stroke-width="1.2" opacity=".7"/>`,
    `<path d="M12 -47c9 2 13 9 15 20 .4 2.5-1 4.5-3.5 5l-7 1.5c-3-7-5-17-4.5-26.5z" fill="${shade}"/>`,
    `<circle cx="25" cy="-23" r="3.9" fill="${skin}"/>`,
    // Light on the shoulders.
    `<path d="M-18.5 -39c2-5 5.5-8 10.5-9M18 -45c3 1.6 5.5 5 7 10" stroke="${RIM}" stroke-width="1.5" fill="none" stroke-linecap="round" opacity=".8"/>`,
    // Neck, ears, hair, collar and hat.
    `<path d="M-5 -58h10v10c-2 2.5-8 2.5-10 0z" fill="${skin}"/>`,
    `<path d="M-8.5 -48.5c4-3 13-3 17 0l-1.5 4c-4 2-10 2-14 0z" fill="${shade}"/>`,
    `<circle cx="-10" cy="-62" r="2.4" fill="${skin}"/><circle cx="10" cy="-62" r="2.4" fill="${skin}"/>`,
    `<path d="M-9.5 -68h19v7c0 5-3.5 8.5-9.5 8.5s-9.5-3.5-9.5-8.5z" fill="${hair}"/>`,
    `<path d="M-10.5 -68c0-9.5 4-14 10.5-14s10.5 4.5 10.5 14c4 .7 6.5 1.9 6.5 3.2 0 2.7-34 2.7-34 0 0-1.3 2.5-2.5 6.5-3.2z" fill="${hat}"/>`,
    `<path d="M-10.7 -70.5c7 1.8 14.4 1.8 21.4 0l.4 3.5c-7 1.6-15.2 1.6-22.2 0z" fill="${band}"/>`,
    `<path d="M-7 -79c2-1.7 4.3-2.4 7-2.4s5 .7 7 2.4" stroke="${RIM}" stroke-width="1.4" fill="none" stroke-linecap="round" opacity=".8"/>`,
    `</g>`,
  ].join('');
}
