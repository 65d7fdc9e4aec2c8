import { Keyboard } from 'react-native';
import { Image } from '@/data/models/Image';
import { SceneRouter } from '@/navigation/SceneRouter';
import { recordNavigation } from '../../../../tests/support/recordNavigation';
import { PhotoSlots } from './PhotoSlots';

jest.spyOn(Keyboard, 'dismiss').mockImplementation();

const photos = (names: string) => [...names].map((name) => new Image(name));

test.each([
  ['an empty form', '', 1, 'xy', 'xy'],
  ['a photo beside a free slot', 'ab', 0, 'x', 'abx'],
  ['a photo where all slots are full', 'abc', 1, 'x', 'axc'],
  ['a photo where nothing usable was picked', 'abc', 1, '', 'abc'],
])('new photos for %s', (_, held, slot, picked, expected) => {
  const form = {
    details: { images: photos(held) },
    change: (details: { images: Image[] }) => void (form.details = details),
  };
  const router = new SceneRouter({ props: recordNavigation() });
  jest.spyOn(router, 'showActionSheetScene').mockImplementation(([, camera]) => camera?.onPress());
  jest.spyOn(router, 'navigateToCamera').mockImplementation((onPick) => onPick(photos(picked)));
  new PhotoSlots(form, router).shouldFill(slot);
  expect(form.details.images.map(({ uuid }) => uuid).join('')).toBe(expected);
});
