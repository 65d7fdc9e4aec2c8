import { Keyboard } from 'react-native';
import { SceneRouter } from '@/navigation/SceneRouter';
import * as photoPicker from '@/platform/photos/photoPicker';
import { recordNavigation } from '../../../../tests/support/recordNavigation';
import { FormInteractor } from './FormInteractor';
import { FormModel } from './FormModel';
import { FormPresenter } from './FormPresenter';

jest.spyOn(Keyboard, 'dismiss').mockImplementation();

interface Details {
  text: string;
  water?: string;
  hasPhoto?: boolean;
}

const settle = () => new Promise((resolve) => setTimeout(resolve));

class Form extends FormInteractor<Details> {
  readonly itemId = 'c1';
  readonly saved: Details[] = [];
  answer = Promise.resolve();

  constructor(readonly model = new FormModel<Details>()) {
    super(new FormPresenter(model), new SceneRouter({ props: recordNavigation() }), {
      text: 'Crap',
    });
  }

  pickPhoto() {
    this.router.navigateToPhotoLibrary(1, () => this.learn({ hasPhoto: true }));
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
