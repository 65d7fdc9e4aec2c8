import { drawFish } from './fish';
import { FISH_SHAPES, type FishName } from './fishShapes';

/** The fish alone on white, as in a field guide: so it stands free on the app's rows and tiles. */
export function drawSpecies(fish: FishName, width: number, height: number): string {
  const scale = width / 1000;
  return `<rect width="${width}" height="${height}" fill="#fff"/>
    <g transform="translate(${width / 2} ${height / 2}) scale(${scale}) translate(-500 -250)">${drawFish(FISH_SHAPES[fish], 'fish')}</g>`;
}
