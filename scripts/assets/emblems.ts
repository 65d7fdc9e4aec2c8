/** The signs of the levels and of the ways to win points, each on a grid of 48. */
interface EmblemColors {
  /**
   * Paints the silhouette, as fill or as stroke depending on the emblem. The value goes straight
   * into an SVG attribute, so anything that SVG takes as a paint will do.
   */
  shape: string;
  /** For what is cut into the shape: an eye, a gill, a hat's band. */
  detail: string;
}

/**
 * Returns bare markup without an `<svg>` around it, so the caller places and scales it inside a
 * group of its own; `signOf`, for one, shrinks the 48 grid by .42. Hook, rod and star read `shape`
 * alone, but callers still pass both colours.
 */
export type Emblem = (colors: EmblemColors) => string;

/**
 * The shank starts at y 13 with a round cap of 2.3, so it reaches up to 10.7, just where the
 * ring's hole ends (8.5 + 4 - 1.8). A wider stroke or a higher start would fill the hole.
 * `spotEmblem` reuses this hook with its own detail colour as `shape`.
 */
export const hookEmblem: Emblem = ({ shape }) =>
  `<g fill="none" stroke="${shape}" stroke-linecap="round" stroke-linejoin="round">` +
  `<circle cx="32" cy="8.5" r="4" stroke-width="3.6"/>` +
  `<path d="M32 13V31a9.5 9.5 0 0 1-19 0V22.5" stroke-width="4.6"/>` +
  `<path d="M13 22.5l6.5 7" stroke-width="4"/></g>`;

/**
 * Three strokes that get thinner, 5.6, 3 and 1.7, meet end to end at (17, 31) and (40, 6.5); move
 * such a point in both paths or the rod breaks. The filled shape starts at y 27.5, above the
 * line's end at 29, so no gap shows between them.
 */
export const rodEmblem: Emblem = ({ shape }) =>
  `<g fill="none" stroke="${shape}" stroke-linecap="round" stroke-linejoin="round">` +
  `<path d="M8 41.5L17 31" stroke-width="5.6"/>` +
  `<path d="M17 31C25 21.5 31 13 40 6.5" stroke-width="3"/>` +
  `<path d="M40 6.5V29" stroke-width="1.7"/>` +
  `<circle cx="22.5" cy="34" r="4.7" stroke-width="3"/></g>` +
  `<path d="M40 27.5c2.8 0 4.6 2 4.6 4.7 0 3.2-2.6 6-4.6 8.8-2-2.8-4.6-5.6-4.6-8.8 0-2.7 1.8-4.7 4.6-4.7z" fill="${shape}"/>`;

/**
 * The body sets no stroke of its own, so a group around it can give it an outline.
 * `picturePlaceholder` does so, with 'none' as `detail`, and then lays a second fish without the
 * outline on top to bring back the eye and the gill.
 */
export const fishEmblem: Emblem = ({ shape, detail }) =>
  `<path d="M45 24.5C41 17.5 35 13.6 28.5 13c-1.5-3-5-5.3-9.5-5.5 1.3 2.2 1.6 4.3 1.2 6.3-3.8 1.6-7 4.3-9.7 7.2C8.5 18.5 5.5 16 2 15.5c2 3 2.8 6 2.8 9s-.8 6-2.8 9c3.5-.5 6.5-3 8.5-5.5 2.8 3 6.1 5.7 10 7.3-.1 1.8-1 3.7-2.5 5.2 4 .2 7.5-1.5 9.3-4.3C34.5 35.8 41 32 45 24.5z" fill="${shape}"/>` +
  `<circle cx="37" cy="21.7" r="2" fill="${detail}"/>` +
  `<path d="M30.5 17.5c-2.6 4.4-2.6 9.6 0 14" fill="none" stroke="${detail}" stroke-width="2.2" stroke-linecap="round"/>`;

/**
 * Hat, face and shoulders share one colour, so empty strips keep them apart: the brim's lower edge
 * is at 18.5 in the middle and the face starts near 21, the chin ends at 32.5 and the collar dips
 * to 36.3. `detail` paints just the hat's band.
 */
export const fishermanEmblem: Emblem = ({ shape, detail }) =>
  `<path d="M24 4.5c6 0 9.6 3.6 10.6 10 3.600.9 6.4 2.4 6.4 4.2 0 .8-.9 1.3-2 1.1-4.7-.9-9.8-1.3-15-1.3s-10.300.4-15 1.3c-1.100.2-2-.3-2-1.1 0-1.8 2.8-3.3 6.4-4.2 1-6.4 4.6-10 10.6-10z" fill="${shape}"/>` +
  `<path d="M14.3 13.6c6.3-1.2 13.1-1.2 19.4 0" stroke="${detail}" stroke-width="2" fill="none"/>` +
  `<path d="M15 21.5c5.9-.7 12.1-.7 18 0 0 6.5-3.8 11-9 11s-9-4.5-9-11z" fill="${shape}"/>` +
  `<path d="M6.5 44c0-6 4.5-9.5 10.5-10.3 2 1.7 4.4 2.6 7 2.6s5-.9 7-2.6C37 34.5 41.5 38 41.5 44z" fill="${shape}"/>`;

/** Two friends side by side, the nearer one in front. */
export const friendsEmblem: Emblem = ({ shape, detail }) =>
  `<g fill="${shape}"><circle cx="32" cy="15" r="7"/>` +
  `<path d="M19 41c0-8.5 5.5-14.5 13-14.5S45.5 32 45.5 39c0 1.2-.8 2-2 2z"/></g>` +
  `<g fill="${shape}" stroke="${detail}" stroke-width="2.6"><circle cx="18" cy="16.5" r="9"/>` +
  `<path d="M1.5 41.5C1.5 33 8 28 18 28s16.5 5 16.5 13.5c0 1.5-1 2.8-2.8 2.8H4.3c-1.8 0-2.8-1.3-2.8-2.8z"/></g>`;

/** A rowing boat with a rod over its side. */
export const boatEmblem: Emblem = ({ shape, detail }) =>
  `<g fill="none" stroke="${shape}" stroke-linecap="round"><path d="M21 27L37 7" stroke-width="3"/>` +
  `<path d="M37 7c4 3 6 8 6 14" stroke-width="1.7"/></g>` +
  `<path d="M2.5 24.5c3 1.6 6.8 2.5 11 2.5h21c4.2 0 8-.9 11-2.5 1 0 1.500.8 1.3 1.8C45 34.5 40 40.5 32.5 40.5h-17C8 40.5 3 34.5 1.2 26.3c-.2-1 .3-1.8 1.3-1.8z" fill="${shape}"/>` +
  `<path d="M8 33c9.5 1.6 22.5 1.6 32 0" fill="none" stroke="${detail}" stroke-width="1.8" stroke-linecap="round"/>` +
  `<circle cx="15" cy="12.5" r="5" fill="${shape}"/>` +
  `<path d="M9 25.5c0-4 2.5-6.7 6-6.7s6 2.7 6 6.7z" fill="${shape}"/>`;

/** A map pin that holds a hook. */
export const spotEmblem: Emblem = ({ shape, detail }) =>
  `<path d="M24 46.5C16.5 37 7.5 29.5 7.5 18.5a16.5 16.5 0 0 1 33 0c0 11-9 18.5-16.5 28z" fill="${shape}"/>` +
  `<g transform="translate(13.3 7.3) scale(.45)">${hookEmblem({ shape: detail, detail })}</g>`;

/**
 * The stroke in the fill's colour rounds the points and adds 2 on every side: the top point moves
 * from 5.5 to 3.5, the side points to 3.5 and 44.5, still inside the grid.
 */
export const starEmblem: Emblem = ({ shape }) =>
  `<path d="M24 5.5l5.7 11.6 12.8 1.9-9.3 9 2.2 12.8L24 34.8l-11.4 6 2.2-12.8-9.3-9 12.8-1.9z" fill="${shape}" stroke="${shape}" stroke-width="4" stroke-linejoin="round"/>`;

/** A written page and the pencil that wrote it. */
export const postEmblem: Emblem = ({ shape, detail }) =>
  `<rect x="5.5" y="7" width="31" height="35" rx="5.5" fill="${shape}"/>` +
  `<g fill="none" stroke="${detail}" stroke-width="2.8" stroke-linecap="round"><path d="M13 16.5h16M13 24h10M13 31.5h6"/></g>` +
  `<path d="M23 36.5l1.5-6.5L39 15.5a3.6 3.6 0 0 1 5 5L29.5 35z" fill="${shape}" stroke="${detail}" stroke-width="2.4" stroke-linejoin="round"/>`;
