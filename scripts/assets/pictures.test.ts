/*
 * Keeps the drawings, the style table and the PNG files in step by comparing names and sizes, not
 * what the pictures show.
 */
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { images } from '@/ui/kit/styles/images';
import { pictureFile } from './pictureFile';
import { pictures } from './pictures';

const FOLDER = path.resolve('src/resources/images');

/** Width and height stand at a fixed place of every PNG file. */
function sizeOf(file: string): [width: number, height: number] {
  // The signature, chunk length and chunk type take 16 bytes; width and height follow, four bytes
  // each, big-endian.
  const header = readFileSync(path.join(FOLDER, `${file}.png`)).subarray(16, 24);
  return [header.readUInt32BE(0), header.readUInt32BE(4)];
}

test('every picture of the style table is drawn, and no other', () => {
  expect(Object.keys(pictures).sort()).toEqual(Object.keys(images).sort());
});

test('the shipped files are those of the drawings, in three densities', () => {
  for (const [name, { width, height }] of Object.entries(pictures)) {
    const file = pictureFile(name);
    // The name is compared too, so that a failure tells which picture it is.
    expect([name, sizeOf(file)]).toEqual([name, [width, height]]);
    expect([name, sizeOf(`${file}@2x`)]).toEqual([name, [2 * width, 2 * height]]);
    expect([name, sizeOf(`${file}@3x`)]).toEqual([name, [3 * width, 3 * height]]);
  }
});
