export interface Size {
  width: number;
  height: number;
}

/** How a picture lies in its frame: enlarged, and moved from the middle. */
export interface Zoom {
  scale: number;
  x: number;
  y: number;
}

export interface Point {
  x: number;
  y: number;
}

/** Enlarges to `scale` so that what lies at `point`, seen from the middle, stays there. */
export function zoomTo(zoom: Zoom, scale: number, point: Point): Zoom {
  const ratio = scale / zoom.scale;
  return {
    scale,
    x: point.x - (point.x - zoom.x) * ratio,
    y: point.y - (point.y - zoom.y) * ratio,
  };
}

/** The picture covers its frame: none of its edges moves inside. */
export function withinFrame(zoom: Zoom, frame: Size): Zoom {
  const reach = (length: number) => ((zoom.scale - 1) * length) / 2;
  return {
    scale: zoom.scale,
    x: clamp(zoom.x, -reach(frame.width), reach(frame.width)),
    y: clamp(zoom.y, -reach(frame.height), reach(frame.height)),
  };
}

export function clamp(value: number, minimum: number, maximum: number): number {
  return Math.min(Math.max(value, minimum), maximum);
}
