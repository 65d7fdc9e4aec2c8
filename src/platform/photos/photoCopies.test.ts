import { copyMeanwhile, fileToSend } from './photoCopies';

test('of a photo that no copy can be made of, not even the original leaves the phone', async () => {
  copyMeanwhile('broken', () => Promise.reject(new Error('No picture.')));
  copyMeanwhile('whole', async () => 'copy');
  await expect(fileToSend('broken')).rejects.toMatchObject({ code: 'storage/unauthorized' });
  expect(await fileToSend('whole')).toBe('copy');
});
