import { lumaroBackend } from '../../local-backend/lumaroBackend';
import { signUpWithEmail } from '@/platform/cloud/accounts';
import { uploadFile } from '@/platform/cloud/files';
import { pickPhotos } from '@/platform/photoPicker';
import { useLocalBackend } from '../support/useLocalBackend';
import { choosePhoto } from './support/photos';

const backend = useLocalBackend({ backend: lumaroBackend });
let path: string;

beforeAll(async () => {
  const { uid } = await signUpWithEmail('ana@lumaro.test', 'parola1');
  path = `users/${uid}/images/i1/i1`;
});

async function pickPhoto() {
  const [photo] = (await pickPhotos({ limit: 1, quality: 0.8, title: '' })) ?? [];
  if (!photo) throw new Error('No photo was picked.');
  return photo;
}

test.each(['image/jpeg', 'image/png', 'image/webp'])('a picked %s is stored', async (type) => {
  choosePhoto(type);
  await uploadFile((await pickPhoto()).uri, path);
  expect(backend.server.services.files.read(path)?.toString()).toBe(type);
});

test('nothing is stored in the place of a photo that is gone', async () => {
  await expect(uploadFile('file:///gone.jpg', path)).rejects.toThrow();
});

test('a photo tells where it was taken, unless the system hides it', async () => {
  choosePhoto('image/jpeg', { latitude: 44.5, longitude: -26 });
  expect(await pickPhoto()).toMatchObject({ latitude: 44.5, longitude: -26 });
  choosePhoto('image/jpeg');
  expect(await pickPhoto()).toMatchObject({ latitude: null, longitude: null });
});
