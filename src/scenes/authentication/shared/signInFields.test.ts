import { fieldError } from '@/scenes/shared/form/FormField';
import { RegisterModels } from '../RegisterScene/RegisterModels';

const right: RegisterModels.UserDetails = {
  firstName: ' ',
  lastName: 'Țepeș',
  email: 'ion.pop+balta@mail.example.ro',
  username: 'i',
  password: '      ',
  confirmPassword: '      ',
};

function wrongFields(changes: Partial<RegisterModels.UserDetails>) {
  const texts = { ...right, ...changes };
  return RegisterModels.fields.filter((one) => fieldError(one, texts)).map(({ name }) => name);
}

const longEmail = (length: number) => `${'a'.repeat(length - 6)}@ex.ro`;

test.each<[Partial<RegisterModels.UserDetails>, RegisterModels.Field[]]>([
  [{}, []],
  [{ firstName: 'a'.repeat(30), lastName: 'a'.repeat(31) }, ['lastName']],
  [{ username: 'a'.repeat(50), email: longEmail(100) }, []],
  [{ username: 'a'.repeat(51), email: longEmail(101) }, ['email', 'username']],
  [{ email: ' ion@example.ro' }, ['email']],
  [{ password: 'Crapul', confirmPassword: 'crapul' }, ['confirmPassword']],
  [{ password: 'somn', confirmPassword: 'somn' }, ['password', 'confirmPassword']],
])('%j', (changes, wrong) => {
  expect(wrongFields(changes)).toEqual(wrong);
});
