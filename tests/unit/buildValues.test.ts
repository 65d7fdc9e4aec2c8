import { readFileSync } from 'node:fs';
import { buildValues, firebaseProject, withoutEmptyValues } from '../../tools/expo/buildValues';

test('an unfilled example file makes the same build as no value at all', () => {
  const example = readFileSync('.env.example', 'utf8');
  const names = example.match(/^\w+(?==$)/gm) ?? [];
  expect(names.length).toBeGreaterThan(0);
  const unfilled = withoutEmptyValues(Object.fromEntries(names.map((name) => [name, ''])));
  expect(buildValues(unfilled)).toEqual(buildValues({}));
  expect(firebaseProject(unfilled)).toBeUndefined();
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
