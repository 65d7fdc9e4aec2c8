import { Keyboard } from 'react-native';
import { Image } from '@/data/models/Image';
import { SceneRouter } from '@/navigation/SceneRouter';
import { OperationError } from '@/core/OperationError';
import { copyMeanwhile } from '@/platform/photos/photoCopies';
import { recordNavigation } from '../../../../tests/support/recordNavigation';
import { FormInteractor } from './FormInteractor';
import { FormModel } from './FormModel';
import { FormPresenter } from './FormPresenter';
import { PhotoSlots } from './PhotoSlots';

jest.spyOn(Keyboard, 'dismiss').mockImplementation();

const photos = (names: string) => [...names].map((name) => new Image(name));

class Form extends FormInteractor<{ images: Image[] }> {
  readonly itemId = 'c1';
  protected override save = async () => {};
}

/** Somebody taps the slot and takes these photos, and perhaps others after them. */
function fill(held: string, slot: number, ...picks: Image[][]) {
  const router = new SceneRouter({ props: recordNavigation() });
  const form = new Form(new FormPresenter(new FormModel()), router, { images: photos(held) });
  const alert = jest.spyOn(router, 'showActionAlertScene');
  jest.spyOn(router, 'showActionSheetScene').mockImplementation(([, camera]) => camera?.onPress());
  jest
    .spyOn(router, 'navigateToCamera')
    .mockImplementation((_, onPick) => onPick(picks.shift() ?? []));
  const slots = new PhotoSlots(form, router);
  while (picks.length > 0) slots.shouldFill(slot);
  return { names: () => form.details.images.map(({ uuid }) => uuid).join(''), alert };
}

test.each([
  ['an empty form', '', 1, 'xy', 'xy'],
  ['a photo beside a free slot', 'ab', 0, 'x', 'abx'],
  ['a photo where all slots are full', 'abc', 1, 'x', 'axc'],
  ['a photo where nothing usable was picked', 'abc', 1, '', 'abc'],
])('new photos for %s', (_, held, slot, picked, expected) => {
  expect(fill(held, slot, photos(picked)).names()).toBe(expected);
});

test.each([
  ['beside a free slot', 'ab', 'x', 'abx'],
  ['in the place of another', 'abc', 'x', 'axc'],
  ["in the place of another that can't, either", 'abc', 'xy', 'ayc'],
])(
  "a photo that can't be read doesn't stay %s, and the user is told",
  async (_, held, picked, shown) => {
    const picks = photos(picked).map((photo) => [Object.assign(photo, { uri: photo.uuid })]);
    for (const name of picked) copyMeanwhile(name, () => Promise.reject(new Error('No picture.')));
    const { names, alert } = fill(held, 1, ...picks);
    expect(names()).toBe(shown);
    await new Promise((resolve) => setTimeout(resolve));
    expect(names()).toBe(held);
    const message = OperationError.storageInvalidImageFormat.localizedMessage();
    expect(alert.mock.calls).toEqual([expect.arrayContaining([message])]);
  },
);
