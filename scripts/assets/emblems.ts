/** The signs of the levels and of the ways to win points, each on a grid of 48. */
export interface EmblemColors {
  shape: string;
  /** For what is cut into the shape: an eye, a gill, a hat's band. */
  detail: string;
}

export type Emblem = (colors: EmblemColors) => string;

export const hookEmblem: Emblem = ({ shape }) =>
  `<g fill="none" stroke="${shape}" stroke-linecap="round" stroke-linejoin="round">` +
  `<circle cx="32" cy="8.500" r="4" stroke-width="3.600"/>` +
  `<path d="M32 13V31a9.500 9.500 0 0 1-19 0V22.500" stroke-width="4.600"/>` +
  `<path d="M13 22.500l6.500 7" stroke-width="4"/></g>`;

export const rodEmblem: Emblem = ({ shape }) =>
  `<g fill="none" stroke="${shape}" stroke-linecap="round" stroke-linejoin="round">` +
  `<path d="M8 41.500L17 31" stroke-width="5.600"/>` +
  `<path d="M17 31C25 21.500 31 13 40 6.500" stroke-width="3"/>` +
  `<path d="M40 6.500V29" stroke-width="1.700"/>` +
  `<circle cx="22.500" cy="34" r="4.700" stroke-width="3"/></g>` +
  `<path d="M40 27.500c2.800 0 4.600 2 4.600 4.700 0 3.200-2.600 6-4.600 8.800-2-2.800-4.600-5.600-4.600-8.800 0-2.700 1.800-4.700 4.600-4.700z" fill="${shape}"/>`;

export const fishEmblem: Emblem = ({ shape, detail }) =>
  `<path d="M45 24.500C41 17.500 35 13.600 28.500 13c-1.500-3-5-5.300-9.500-5.500 1.300 2.200 1.600 4.300 1.200 6.300-3.800 1.600-7 4.300-9.700 7.200C8.500 18.500 5.500 16 2 15.500c2 3 2.800 6 2.800 9s-.8 6-2.800 9c3.500-.5 6.500-3 8.500-5.500 2.800 3 6.100 5.700 10 7.300-.1 1.800-1 3.700-2.500 5.200 4 .2 7.500-1.500 9.300-4.300C34.500 35.800 41 32 45 24.500z" fill="${shape}"/>` +
  `<circle cx="37" cy="21.700" r="2" fill="${detail}"/>` +
  `<path d="M30.500 17.500c-2.600 4.400-2.600 9.600 0 14" fill="none" stroke="${detail}" stroke-width="2.200" stroke-linecap="round"/>`;

export const fishermanEmblem: Emblem = ({ shape, detail }) =>
  `<path d="M24 4.500c6 0 9.600 3.600 10.600 10 3.600.9 6.400 2.400 6.400 4.200 0 .8-.9 1.300-2 1.100-4.700-.9-9.800-1.300-15-1.300s-10.300.4-15 1.300c-1.100.2-2-.3-2-1.100 0-1.800 2.800-3.300 6.400-4.200 1-6.400 4.600-10 10.600-10z" fill="${shape}"/>` +
  `<path d="M14.300 13.600c6.300-1.200 13.100-1.200 19.400 0" stroke="${detail}" stroke-width="2" fill="none"/>` +
  `<path d="M15 21.500c5.900-.7 12.100-.7 18 0 0 6.500-3.800 11-9 11s-9-4.500-9-11z" fill="${shape}"/>` +
  `<path d="M6.500 44c0-6 4.500-9.500 10.500-10.300 2 1.700 4.400 2.600 7 2.600s5-.9 7-2.600C37 34.500 41.500 38 41.500 44z" fill="${shape}"/>`;

/** Two friends side by side, the nearer one in front. */
export const friendsEmblem: Emblem = ({ shape, detail }) =>
  `<g fill="${shape}"><circle cx="32" cy="15" r="7"/>` +
  `<path d="M19 41c0-8.500 5.500-14.500 13-14.500S45.500 32 45.500 39c0 1.200-.8 2-2 2z"/></g>` +
  `<g fill="${shape}" stroke="${detail}" stroke-width="2.600"><circle cx="18" cy="16.500" r="9"/>` +
  `<path d="M1.500 41.500C1.500 33 8 28 18 28s16.500 5 16.500 13.500c0 1.500-1 2.800-2.800 2.800H4.300c-1.800 0-2.800-1.300-2.800-2.800z"/></g>`;

/** A rowing boat with a rod over its side. */
export const boatEmblem: Emblem = ({ shape, detail }) =>
  `<g fill="none" stroke="${shape}" stroke-linecap="round"><path d="M21 27L37 7" stroke-width="3"/>` +
  `<path d="M37 7c4 3 6 8 6 14" stroke-width="1.700"/></g>` +
  `<path d="M2.500 24.500c3 1.600 6.800 2.500 11 2.500h21c4.200 0 8-.9 11-2.500 1 0 1.500.8 1.300 1.800C45 34.500 40 40.500 32.500 40.500h-17C8 40.500 3 34.500 1.200 26.300c-.2-1 .3-1.800 1.300-1.800z" fill="${shape}"/>` +
  `<path d="M8 33c9.500 1.600 22.500 1.600 32 0" fill="none" stroke="${detail}" stroke-width="1.800" stroke-linecap="round"/>` +
  `<circle cx="15" cy="12.500" r="5" fill="${shape}"/>` +
  `<path d="M9 25.500c0-4 2.500-6.700 6-6.700s6 2.700 6 6.700z" fill="${shape}"/>`;

/** A map pin that holds a hook. */
export const spotEmblem: Emblem = ({ shape, detail }) =>
  `<path d="M24 46.500C16.500 37 7.500 29.500 7.500 18.500a16.500 16.500 0 0 1 33 0c0 11-9 18.500-16.500 28z" fill="${shape}"/>` +
  `<g transform="translate(13.300 7.300) scale(.45)">${hookEmblem({ shape: detail, detail })}</g>`;

export const starEmblem: Emblem = ({ shape }) =>
  `<path d="M24 5.500l5.700 11.600 12.800 1.900-9.300 9 2.200 12.800L24 34.800l-11.400 6 2.200-12.800-9.300-9 12.800-1.900z" fill="${shape}" stroke="${shape}" stroke-width="4" stroke-linejoin="round"/>`;

/** A written page and the pencil that wrote it. */
export const postEmblem: Emblem = ({ shape, detail }) =>
  `<rect x="5.500" y="7" width="31" height="35" rx="5.500" fill="${shape}"/>` +
  `<g fill="none" stroke="${detail}" stroke-width="2.800" stroke-linecap="round"><path d="M13 16.500h16M13 24h10M13 31.500h6"/></g>` +
  `<path d="M23 36.500l1.500-6.500L39 15.500a3.600 3.600 0 0 1 5 5L29.500 35z" fill="${shape}" stroke="${detail}" stroke-width="2.400" stroke-linejoin="round"/>`;
