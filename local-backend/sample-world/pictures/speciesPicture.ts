import { drawFish } from './fish';
import { FISH_SHAPES, type FishName } from './fishShapes';
import { downwards } from './svg';

/** The fish alone, as in a field guide. */
export function drawSpecies(fish: FishName, width: number, height: number): string {
  const scale = (width * 0.94) / 1000;
  return `<defs>${downwards('paper', [0, '#eef5f4'], [1, '#cfe1e4'])}</defs>
    <rect width="${width}" height="${height}" fill="url(#paper)"/>
    <ellipse cx="${width / 2}" cy="${height * 0.8}" rx="${width * 0.34}" ry="${height * 0.03}" fill="#24424f" fill-opacity=".14"/>
    <g transform="translate(${width / 2} ${height / 2}) scale(${scale}) translate(-500 -250)">${drawFish(FISH_SHAPES[fish], 'fish')}</g>`;
}
