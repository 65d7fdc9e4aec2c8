/*
 * Draws the app's pictures and icons from their vector descriptions into PNG files. Each run
 * empties both target folders first, so files put there by hand are lost and those of removed
 * drawings disappear.
 */
import { mkdirSync, rmSync } from 'node:fs';
import path from 'node:path';
import sharp, { type Sharp } from 'sharp';
import { appIcons } from './assets/appIcons';
import { toSvg, type Drawing } from './assets/drawing';
import { pictureFile } from './assets/pictureFile';
import { pictures } from './assets/pictures';

const PICTURES = path.resolve('src/resources/images');
const APP_ICONS = path.resolve('assets/app');
const SCALES = [1, 2, 3];

async function drawPictures(): Promise<void> {
  clear(PICTURES);
  for (const [name, drawing] of Object.entries(pictures)) {
    for (const scale of SCALES) {
      const file = `${pictureFile(name)}${scale === 1 ? '' : `@${scale}x`}.png`;
      await paint(drawing, scale)
        .png({ palette: true, effort: 10, compressionLevel: 9 })
        .toFile(path.join(PICTURES, file));
    }
  }
}

async function drawAppIcons(): Promise<void> {
  clear(APP_ICONS);
  for (const [name, { drawing, pixels, opaque }] of Object.entries(appIcons)) {
    // The scale follows from the wanted width: 1024 pixels from a drawing 512 wide means 2.
    const picture = paint(drawing, pixels / drawing.width);
    await (opaque ? picture.removeAlpha() : picture)
      .png({ compressionLevel: 9 })
      .toFile(path.join(APP_ICONS, `${name}.png`));
  }
}

function paint(drawing: Drawing, scale: number): Sharp {
  return sharp(Buffer.from(toSvg(drawing, scale)));
}

function clear(folder: string): void {
  // Force lets the first run pass, when the folder doesn't exist yet.
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
}

async function main(): Promise<void> {
  await drawPictures();
  await drawAppIcons();
}

void main();
