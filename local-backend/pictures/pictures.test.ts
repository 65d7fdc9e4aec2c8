/*
 * Runs resizePicture on generated images in memory and checks which files remain beside the
 * upload, in what format and size.
 */
import sharp from 'sharp';
import { newWorld } from '../duties/testWorld';
import { resizePicture } from './resizePicture';

const path = 'catches/c1/images/i1/i1';
const photo = (width: number, height: number) =>
  sharp({ create: { width, height, channels: 3, background: 'green' } });

/**
 * Every call starts from a new world, so files of one upload can't show up in the next.
 */
async function sizesAfterUpload(bytes: Buffer): Promise<string[]> {
  const { files } = newWorld();
  const caching = { cacheControl: 'immutable' };
  files.write(path, bytes, { contentType: 'image/jpeg', ...caching });
  await resizePicture(path, files);
  // The path is a prefix of its copies' names, so this lists the original as well as them.
  const sizes = files.list(path).map(async (name) => {
    expect(files.get(name)).toMatchObject(caching);
    const { format, width, height } = await sharp(files.read(name) ?? undefined).metadata();
    return `${name.slice(path.length)} ${format} ${width}x${height}`;
  });
  return Promise.all(sizes);
}

it('puts five copies beside a photo, upright and never larger than it', async () => {
  // Orientation 6: the phone was held upright.
  const bytes = await photo(1600, 1200).jpeg().withMetadata({ orientation: 6 }).toBuffer();
  // Upright, the photo is 1200x1600. Fitted into 200x200 it is scaled by 200 / 1600, which gives
  // 150x200; 2048 would enlarge it, so that copy keeps 1200x1600. The original stays as uploaded.
  expect(await sizesAfterUpload(bytes)).toEqual([
    ' jpeg 1600x1200',
    '_200x200 jpeg 150x200',
    '_400x400 jpeg 300x400',
    '_600x600 jpeg 450x600',
    '_1024x1024 jpeg 768x1024',
    '_2048x2048 jpeg 1200x1600',
  ]);
});

it('throws away what only claims to be a picture, or is broken', async () => {
  const quiet = jest.spyOn(console, 'error').mockReturnValue();
  // Cut off after 700 bytes, it still begins like a JPEG but can't be decoded in full.
  const broken = (await photo(400, 300).jpeg().toBuffer()).subarray(0, 700);
  // An empty list means that the upload itself is gone too, not just that copies are lacking.
  expect(await sizesAfterUpload(Buffer.from('<svg/>'))).toEqual([]);
  expect(await sizesAfterUpload(broken)).toEqual([]);
  quiet.mockRestore();
});
