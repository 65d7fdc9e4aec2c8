import { NavigationManager } from '@/navigation/NavigationManager';
import { signUpWithEmail } from '@/platform/cloud/accounts';
import { AnswerLimit } from '@/platform/cloud/connection';
import { uploadFile } from '@/platform/cloud/files';
import { operatingSystem } from '@/platform/operatingSystem';
import {
  pickPhotos,
  requestPhotoPositionPermission,
  takePhoto,
  tidyPhotos,
} from '@/platform/photos/photoPicker';
import { freeBackend } from '../support/freeBackend';
import { useLocalBackend } from '../support/useLocalBackend';
import { storedFiles } from './support/files';
import {
  askToKeep,
  askedFor,
  choosePhoto,
  contentOf,
  granted,
  kept,
  loseAppToCamera,
  openLibrary,
} from './support/photos';
import { settle, until } from './support/settle';

const path = 'users/u1/images/i1/i1';
const mayUpload = jest.fn((_caller: unknown, _path: string, _type: string) => true);
const backend = useLocalBackend({
  backend: { ...freeBackend, access: { ...freeBackend.access, mayUpload } },
});

beforeAll(() => signUpWithEmail('ana@lumaro.test', 'parola1'));

async function pickPhoto() {
  const [photo] = (await pickPhotos({ limit: 1, quality: 0.8, title: '' })) ?? [];
  if (!photo) throw new Error('No photo was picked.');
  return photo;
}

test.each(['image/jpeg', 'image/png', 'image/webp'])(
  'a picked %s is stored as such',
  async (type) => {
    choosePhoto(type);
    await uploadFile((await pickPhoto()).uri, path);
    expect(backend.server.services.files.read(path)?.toString()).toBe(contentOf(type));
    expect(mayUpload.mock.lastCall?.[2]).toBe(type);
  },
);

test('an upload that the phone has held up goes on', async () => {
  const setTimer = jest.spyOn(globalThis, 'setTimeout');
  const timers = () => setTimer.mock.calls.filter(([, time]) => time === AnswerLimit.upload);
  backend.server.flags.stall = true;
  choosePhoto('image/jpeg');
  const upload = uploadFile((await pickPhoto()).uri, path);
  await until(() => timers().length > 0);
  await settle();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  timers().at(-1)?.[0]();
  clock.mockRestore();
  setTimer.mockRestore();
  backend.server.flags.stall = false;
  await upload;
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

test('a photo that the phone has no room for is not taken for a way back', async () => {
  openLibrary.mockRejectedValueOnce(new Error('No room.'));
  const [onPick, onFail] = [jest.fn(), jest.fn()];
  new NavigationManager().navigateToPhotoLibrary(1, onPick, onFail);
  await settle();
  expect([onPick, onFail].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
});

test('who allows selected photos only is not asked again', async () => {
  await requestPhotoPositionPermission();
  granted.add('android.permission.READ_MEDIA_VISUAL_USER_SELECTED');
  await requestPhotoPositionPermission();
  expect(askedFor).toHaveLength(operatingSystem === 'ios' ? 0 : 1);
});

test("a photo that was taken is among the phone's own; only iPhones ask first", async () => {
  await takePhoto({ facing: 'back', quality: 0.8, title: '' });
  expect(kept).toEqual(['file:///picked']);
  expect(askToKeep).toHaveBeenCalledTimes(operatingSystem === 'ios' ? 1 : 0);
});

test('a photo that the camera took while the system ended the app is kept, and nothing else stays', async () => {
  kept.length = 0;
  storedFiles.set('file:///cache/ImagePicker/sent.jpeg', contentOf('image/jpeg'));
  loseAppToCamera('file:///cache/ImagePicker/taken.jpeg');
  void takePhoto({ facing: 'back', quality: 0.8, title: '' });
  await settle();
  // The next run.
  await tidyPhotos();
  expect(kept).toEqual(['file:///cache/ImagePicker/taken.jpeg']);
  expect([...storedFiles.keys()].filter((uri) => uri.includes('/cache/'))).toEqual([]);
});
