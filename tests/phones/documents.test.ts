import { observeDocument, readDocument, setDocument } from '@/platform/cloud/documents';
import { freeBackend } from '../support/freeBackend';
import { useLocalBackend } from '../support/useLocalBackend';
import { until } from './support/settle';

useLocalBackend({ backend: freeBackend });

test('a phone writes, hears of it, and reads', async () => {
  const heard: unknown[] = [];
  const note = (answer: unknown) => heard.push(answer);
  const stop = observeDocument('users/u1', ({ data }) => note(data), note);
  await until(() => heard.length === 1);
  await setDocument('users/u1', { firstName: 'Ana' });
  await until(() => heard.length === 2);
  expect(heard).toEqual([null, { firstName: 'Ana' }]);
  stop();
  expect((await readDocument('users/u1')).data).toEqual({ firstName: 'Ana' });
});
