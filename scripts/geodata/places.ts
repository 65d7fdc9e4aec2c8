import { readFileSync } from 'node:fs';
import path from 'node:path';
import type { Position } from './geometry';
import type { Channel } from './outlines';

export interface Lake {
  name: string;
  type: string;
  /** A point on each piece of it in the map data. */
  at: Position[];
  /** Joins the pieces, or stands for them where the lake is too narrow for the map data. */
  channel: Channel | null;
  /** Abbreviations, where the borders in the map data are too rough to tell. */
  counties: string[];
}

export interface River {
  name: string;
  /** The town that its name speaks of: its centre lies near there. */
  at: Position;
  /** Places along it, downstream. */
  past: Position[];
  /** In metres, where the river is wide enough to show its banks. */
  width: number | null;
}

/** `lakes.csv` holds the public lakes, `ponds.csv` the private ponds with their invented names. */
export function readLakes(file: 'lakes.csv' | 'ponds.csv'): Lake[] {
  return readTable(file).map(([name = '', type = '', at = '', width, along, counties]) => ({
    name,
    type,
    at: at ? positions(at) : [],
    channel: width && along ? { width: Number(width), along: positions(along) } : null,
    counties: counties ? counties.split(',') : [],
  }));
}

/** Long rivers stand in the stretches that anglers speak of. */
export function readRivers(): River[] {
  return readTable('rivers.csv').map(([name = '', town = '', past = '', width]) => ({
    name,
    at: position(town),
    past: positions(past),
    width: width ? Number(width) : null,
  }));
}

function readTable(file: string): string[][] {
  const [, ...lines] = readFileSync(path.join(__dirname, file), 'utf8').trim().split('\n');
  return lines.map((line) => line.split(';').map((cell) => cell.trim()));
}

/** "25.6 44.1, 25.7 44.2" */
function positions(text: string): Position[] {
  return text.split(',').map(position);
}

function position(text: string): Position {
  const [longitude, latitude] = text.trim().split(' ').map(Number);
  if (longitude === undefined || latitude === undefined) throw new Error(`Bad place: ${text}`);
  return [longitude, latitude];
}
