/** A picture as SVG, its lengths in layout units. */
export interface Drawing {
  width: number;
  height: number;
  content: string;
}

export function drawing(width: number, height: number, ...parts: string[]): Drawing {
  return { width, height, content: parts.join('') };
}

/** The drawing as an SVG file, `scale` pixels for each layout unit. */
export function toSvg({ width, height, content }: Drawing, scale = 1): string {
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width * scale}" height="${height * scale}" ` +
    `viewBox="0 0 ${width} ${height}">${content}</svg>`
  );
}
