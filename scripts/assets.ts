import { mkdirSync, rmSync } from 'node:fs';
import path from 'node:path';
import sharp from 'sharp';
import { toSvg } from './assets/drawing';
import { pictureFile } from './assets/pictureFile';
import { pictures } from './assets/pictures';

const FOLDER = path.resolve('src/resources/images');
const SCALES = [1, 2, 3];

async function drawPictures(): Promise<void> {
  rmSync(FOLDER, { recursive: true, force: true });
  mkdirSync(FOLDER, { recursive: true });
  for (const [name, drawing] of Object.entries(pictures)) {
    for (const scale of SCALES) {
      const file = `${pictureFile(name)}${scale === 1 ? '' : `@${scale}x`}.png`;
      await sharp(Buffer.from(toSvg(drawing, scale)))
        .png({ palette: true, effort: 10, compressionLevel: 9 })
        .toFile(path.join(FOLDER, file));
    }
  }
}

void drawPictures();
