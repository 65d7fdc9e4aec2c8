import { tmpdir } from 'node:os';
import { runCommand } from '../build/command';
import { distanceInMetres, type Polygon, type Position } from './geometry';

/** The larger lakes with their real shores, from the shoreline data that GMT reads. */
export async function readShores(): Promise<Polygon[]> {
  const question = ['coast', '-R20.1/29.9/43.5/48.4', '-Df', '-M', '-W'];
  const { succeeded, output } = await runCommand('gmt', question, {
    // It leaves a file where it runs.
    folder: tmpdir(),
  });
  if (!succeeded) {
    throw new Error(
      `The shores of the larger lakes come from the Debian packages gmt and gmt-gshhg-full. Install both: apt-get install gmt gmt-gshhg-full\n${output}`,
    );
  }
  const lines = output
    .split(/^>.*$/m)
    .map(positions)
    .filter((line) => line.length > 1);
  return joined(lines).map((shore) => [shore]);
}

function positions(text: string): Position[] {
  return text
    .trim()
    .split('\n')
    .filter(Boolean)
    .map((line): Position => {
      const [longitude = NaN, latitude = NaN] = line.trim().split(/\s+/).map(Number);
      return [longitude, latitude];
    });
}

/** Lakes on the lines of a grid come in parts. What stays open is no lake. */
function joined(lines: Position[][]): Position[][] {
  const shores: Position[][] = [];
  const open = [...lines];
  for (let line = open.pop(); line; line = open.pop()) {
    const end = line.at(-1);
    if (meet(line[0], end)) {
      shores.push(line);
      continue;
    }
    const next = open.findIndex((other) => meet(other[0], end) || meet(other.at(-1), end));
    const [other] = next < 0 ? [] : open.splice(next, 1);
    if (other) open.push([...line, ...(meet(other[0], end) ? other : other.toReversed()).slice(1)]);
  }
  return shores;
}

function meet(one: Position | undefined, other: Position | undefined): boolean {
  return one !== undefined && other !== undefined && distanceInMetres(one, other) < 20;
}
