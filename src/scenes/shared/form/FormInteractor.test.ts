import { Keyboard } from 'react-native';
import { SceneRouter } from '@/navigation/SceneRouter';
import { recordNavigation } from '../../../../tests/support/recordNavigation';
import { FormInteractor } from './FormInteractor';
import { FormModel } from './FormModel';
import { FormPresenter } from './FormPresenter';

jest.spyOn(Keyboard, 'dismiss').mockImplementation();

interface Details {
  text: string;
  water?: string;
}

const settle = () => new Promise((resolve) => setTimeout(resolve));

class Form extends FormInteractor<Details> {
  readonly itemId = 'c1';
  readonly saved: Details[] = [];
  answer = Promise.resolve();

  constructor(readonly model = new FormModel<Details>()) {
    const router = new SceneRouter({ props: recordNavigation() });
    super(new FormPresenter(model), router, { text: 'Crap' });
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
  expect(form.saved).toEqual([{ text: 'Crap' }, { text: 'Somn', water: 'Snagov' }]);
});
