/** Longitude, then latitude, in degrees, as GeoJSON writes them. */
export type Position = [longitude: number, latitude: number];
type Ring = Position[];
/** The shore, then the islands. */
export type Polygon = Ring[];

export function contains(polygon: number[][][], position: Position): boolean {
  // Inside the shore and inside no island: an odd number of rings around it.
  return polygon.filter((ring) => ringContains(ring, position)).length % 2 === 1;
}

function ringContains(ring: number[][], [x, y]: Position): boolean {
  let inside = false;
  ring.forEach(([bx = 0, by = 0], index) => {
    const [ax = bx, ay = by] = ring[index - 1] ?? ring.at(-1) ?? [];
    if (ay > y !== by > y && x < ((bx - ax) * (y - ay)) / (by - ay) + ax) inside = !inside;
  });
  return inside;
}
