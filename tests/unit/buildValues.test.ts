import { readFileSync } from 'node:fs';
import { buildValues, firebaseProject } from '../../tools/expo/buildValues';

test('a build without any value has empty texts and no Firebase project', () => {
  const values = buildValues({});
  expect(new Set(Object.values(values))).toEqual(new Set(['']));
  expect(firebaseProject({})).toBeUndefined();
});

test('an unknown environment is refused with the ones that exist', () => {
  expect(buildValues({ LUMARO_ENVIRONMENT: 'memory' }).LUMARO_ENVIRONMENT).toBe('memory');
  expect(() => buildValues({ LUMARO_ENVIRONMENT: 'Production' })).toThrow(
    /"Production".*production, development, memory/,
  );
});

test('the example file lists every value of the app', () => {
  const example = readFileSync('.env.example', 'utf8');
  const missing = Object.keys(buildValues({})).filter((key) => !example.includes(`\n${key}=`));
  expect(missing).toEqual([]);
});
