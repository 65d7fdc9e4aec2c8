import { TitleInputView } from '@/ui/kit/forms/TitleInputView';
import { draw, viewsNamed } from './support/screen';

test('the return key of a number field closes the keyboard, as there is no other', async () => {
  const texts = { title: 'Greutate', text: '', placeholder: '0', unit: 'kg' };
  await draw(<TitleInputView {...texts} onChangeText={() => {}} />);
  expect(viewsNamed(/TextInput/)[0]?.props).toMatchObject({ submitBehavior: 'blurAndSubmit' });
});
