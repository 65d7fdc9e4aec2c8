/** Colours of the five scenes: one morning on the water, from blue dawn to warm light. */
export const morning = {
  high: '#6fb3e6',
  sky: '#bfe0f7',
  warm: '#ffe3c4',
  horizon: '#ffc79a',
  glow: '#fff6e6',
  sun: '#ff8f6b',
  farHill: '#a9cde8',
  hill: '#6fa3ca',
  waterFar: '#f7c9a6',
  waterPale: '#9cc3dd',
  water: '#4b93cc',
  waterNear: '#0f3d67',
  glint: '#fff3e2',
} as const;

export function verticalGradient(id: string, stops: [offset: number, color: string][]): string {
  const points = stops
    .map(([offset, color]) => `<stop offset="${offset}" stop-color="${color}"/>`)
    .join('');
  return `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1">${points}</linearGradient>`;
}

/** Light that spreads in rings, like the rings on the water. */
export function glow(
  x: number,
  y: number,
  radii: number[],
  color: string,
  opacity: number,
): string {
  return radii
    .map(
      (radius) =>
        `<circle cx="${x}" cy="${y}" r="${radius}" fill="${color}" opacity="${opacity}"/>`,
    )
    .join('');
}

/** A soft swell from side to side, filled down to the bottom. */
export function swell(
  y: number,
  height: number,
  length: number,
  shift: number,
  fill: string,
  opacity = 1,
): string {
  let path = `M${shift - length * 2} ${y}`;
  for (let x = shift - length * 2; x < 400; x += length) {
    path += `c${length * 0.17} ${-height} ${length * 0.33} ${-height} ${length / 2} 0s${length * 0.33} ${height} ${length / 2} 0`;
  }
  return `<path d="${path}V400H${shift - length * 2}z" fill="${fill}" opacity="${opacity}"/>`;
}

/** The sun's road on the water: strokes that widen towards us. */
export function sunRoad(x: number, y: number, widths: number[], color: string, step = 7): string {
  return widths
    .map((width, row) => {
      const shift = (row % 2 === 0 ? 1 : -1) * (row + 1);
      return `<rect x="${x - width / 2 + shift}" y="${y + row * step}" width="${width}" height="3.2" rx="1.6" fill="${color}" opacity="${0.9 - row * 0.07}"/>`;
    })
    .join('');
}
