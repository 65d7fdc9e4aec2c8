import { User } from '@/data/models/User';
import { SceneRouter } from '@/navigation/SceneRouter';
import { SignInFormPresenter } from '../shared/SignInFormPresenter';
import { RegisterInteractor } from './RegisterInteractor';
import { RegisterModels } from './RegisterModels';
import { RegisterWorker } from './RegisterWorker';

test('a form that has made its user is not sent again', async () => {
  const registerUser = jest.spyOn(RegisterWorker.prototype, 'registerUser');
  registerUser.mockRejectedValueOnce(new Error('lost')).mockResolvedValue(new User());
  const push = jest.fn();
  const navigation = { push, navigate() {}, goBack() {}, popToTop() {}, isCovered: () => false };
  const presenter = new SignInFormPresenter(new RegisterModels.Model());
  jest.spyOn(presenter, 'presentDismissKeyboard').mockImplementation();
  const form = new RegisterInteractor(presenter, new SceneRouter({ props: { navigation } }));
  for (const { name } of RegisterModels.fields) form.shouldUpdateText(name, 'ana@example.ro');
  for (let tap = 1; tap <= 3; tap += 1) {
    form.shouldHandleAction();
    await new Promise(setImmediate);
  }
  expect(registerUser).toHaveBeenCalledTimes(2);
  expect(push).toHaveBeenCalledTimes(1);
});
