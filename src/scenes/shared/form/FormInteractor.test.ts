import { Keyboard } from 'react-native';
import { OperationError } from '@/core/OperationError';
import { Image } from '@/data/models/Image';
import { SceneRouter } from '@/navigation/SceneRouter';
import { copyMeanwhile } from '@/platform/photos/photoCopies';
import * as photoPicker from '@/platform/photos/photoPicker';
import { ActionAlertModalContainerView } from '@/ui/kit/modals/ActionAlertModalContainerView';
import { ModalHosts } from '@/ui/kit/modals/ModalHosts';
import { recordNavigation } from '../../../../tests/support/recordNavigation';
import { FormInteractor } from './FormInteractor';
import { FormModel } from './FormModel';
import { FormPresenter } from './FormPresenter';

jest.spyOn(Keyboard, 'dismiss').mockImplementation();

interface Details {
  text: string;
  water?: string;
  hasPhoto?: boolean;
  photo?: Image;
}

const settle = () => new Promise((resolve) => setTimeout(resolve));

class Form extends FormInteractor<Details> {
  readonly itemId = 'c1';
  readonly saved: Details[] = [];
  answer = Promise.resolve();
  needsPhoto = false;

  constructor(readonly model = new FormModel<Details>()) {
    super(new FormPresenter(model), new SceneRouter({ props: recordNavigation() }), {
      text: 'Crap',
    });
  }

  pickPhoto() {
    const onPick = () => this.learn({ hasPhoto: true });
    this.router.navigateToPhotoLibrary(1, onPick, this.tellOfMissingPhotos);
  }

  protected override isComplete({ hasPhoto }: Details) {
    return hasPhoto === true || !this.needsPhoto;
  }

  protected override save(details: Details) {
    this.saved.push(details);
    return this.answer;
  }
}

test('while a form saves it takes no changes, and after a failure it goes on where it was', async () => {
  const form = new Form();
  let fail = () => {};
  form.answer = new Promise((_, reject) => (fail = () => reject(new Error('lost'))));
  form.shouldSave();
  form.shouldUpdate('text', 'Somn');
  form.change({ text: 'Somn' });
  form.learn({ water: 'Snagov' });
  expect([form.details, form.model.rows.isSaving]).toEqual([
    { text: 'Crap', water: 'Snagov' },
    true,
  ]);

  fail();
  await settle();
  expect(form.model.rows.isSaving).toBe(false);
  form.shouldUpdate('text', 'Somn');
  form.shouldSave();
  await settle();
  expect(form.saved).toEqual([
    { text: 'Crap', water: 'Snagov' },
    { text: 'Somn', water: 'Snagov' },
  ]);
});

test('what was saved in an earlier form and is still on its way is there to edit', async () => {
  let stored = 'Crap';
  class EditForm extends Form {
    protected override fetchDetails = async () => ({ text: stored });
    protected override async save({ text }: Details) {
      await settle();
      stored = text;
    }
  }
  const earlier = new EditForm();
  earlier.shouldSetupScene();
  await settle();
  earlier.shouldUpdate('text', 'Somn');
  earlier.shouldSave();
  earlier.lifetime.end();
  const form = new EditForm();
  form.shouldSetupScene();
  await settle();
  await settle();
  expect(form.details.text).toBe('Somn');
});

test('a photo that is still being read when the form is saved and left belongs to it', async () => {
  let show = () => {};
  const reading = new Promise<[]>((resolve) => (show = () => resolve([])));
  jest.spyOn(photoPicker, 'pickPhotos').mockReturnValue(reading);
  const form = new Form();
  form.pickPhoto();
  form.shouldSave();
  form.lifetime.end();
  await settle();
  expect(form.saved).toEqual([]);
  show();
  await settle();
  expect(form.saved).toEqual([{ text: 'Crap', hasPhoto: true }]);
});

test.each([
  ['is saved without it when it was left', true, false, [{ text: 'Crap', hasPhoto: false }], 1],
  ['is not saved when nothing else will do', true, true, [], 1],
  ['is not saved while somebody is there who can choose another', false, false, [], 0],
])("a form with a photo that can't be read %s", async (_, isLeft, needsPhoto, saved, toldCount) => {
  const app = new ModalHosts({ onCover() {} });
  app.alert.current = new ActionAlertModalContainerView({});
  const tell = jest.spyOn(app.alert.current, 'showActionAlertScene').mockImplementation();
  ModalHosts.overApp.current = app;
  copyMeanwhile('broken', async () => {
    await settle();
    throw new Error('No picture.');
  });
  const form = Object.assign(new Form(), { needsPhoto });
  const photo = Object.assign(new Image(), { uri: 'broken' });
  form.learn({ hasPhoto: true, photo });
  form.checkPhoto(photo, () => form.learn({ hasPhoto: false, photo: undefined }));
  form.shouldSave();
  if (isLeft) form.lifetime.end();
  await settle();
  await settle();
  expect([form.saved, form.details.hasPhoto]).toEqual([saved, false]);
  const message = OperationError.storageInvalidImageFormat.localizedMessage();
  expect(tell.mock.calls.map(([, , text]) => text)).toEqual(Array(toldCount).fill(message));
});

test('a photo that was removed again neither holds up a save nor stops it', async () => {
  let fail = () => {};
  copyMeanwhile('removed', () => new Promise((_, reject) => (fail = () => reject(new Error()))));
  const form = new Form();
  form.checkPhoto(Object.assign(new Image(), { uri: 'removed' }), () => {});
  form.shouldSave();
  await settle();
  expect(form.saved).toEqual([{ text: 'Crap' }]);
  const tell = jest.spyOn(SceneRouter.prototype, 'showActionAlertScene');
  fail();
  await settle();
  expect(tell).not.toHaveBeenCalled();
});

test('a form whose photo the phone could not fetch is not saved while somebody is there', async () => {
  let fail = () => {};
  const picking = new Promise<[]>((_, reject) => (fail = () => reject(new Error('No room.'))));
  jest.spyOn(photoPicker, 'pickPhotos').mockReturnValue(picking);
  const form = new Form();
  form.pickPhoto();
  form.shouldSave();
  fail();
  await settle();
  expect(form.saved).toEqual([]);
  form.shouldSave();
  await settle();
  expect(form.saved).toEqual([{ text: 'Crap' }]);
});
