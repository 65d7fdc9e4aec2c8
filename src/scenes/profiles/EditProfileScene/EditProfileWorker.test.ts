import { User } from '@/data/models/User';
import { UserTask } from '@/data/services/users/UserTask';
import { EditProfileWorker } from './EditProfileWorker';

const userNamed = (firstName: string, lastName: string) =>
  Object.assign(new User(), { uuid: 'ana', firstName, lastName });

test('a retry writes, and shows, only what nobody has changed since', async () => {
  User.currentUser = userNamed('Ana', 'Pop');
  const stored = userNamed('Ana', 'Popescu');
  const editUser = jest.spyOn(UserTask.prototype, 'editUser');
  editUser.mockImplementation(async (_, edit) => void Object.assign(stored, edit(stored)));
  const worker = new EditProfileWorker('ana');
  const details = await worker.fetchDetails();
  await worker.updateUser({ ...details, firstName: 'Anca', lastName: 'Popa' }, true);
  expect(stored).toMatchObject({ firstName: 'Anca', lastName: 'Popescu' });
  expect(User.currentUser).toMatchObject({ firstName: 'Anca', lastName: 'Pop' });
});
