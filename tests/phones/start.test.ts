import { buildValues } from '../../tools/expo/buildValues';
import { extra } from '../support/expoConstants';
import { crashes } from './support/device';
import { run, viewWith } from './support/screen';
import { until } from './support/settle';

test('a build without any value starts', async () => {
  extra.values = buildValues({});
  jest.requireActual('../../index');
  run('main');
  await until(() => viewWith('text', 'Continuă') !== undefined);
  expect(crashes).toEqual([]);
});
