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

test("the local backend's address is all that a build for it needs", () => {
  const LOCAL_BACKEND_URL = 'http://192.168.1.10:8080';
  const values = buildValues({ LOCAL_BACKEND_URL });
  expect(values.LUMARO_ENVIRONMENT).toBe('development');
  expect(values.LUMARO_FIREBASE_STORAGE_BASE_URL).toBe(`${LOCAL_BACKEND_URL}/files`);
  // A project in the cloud comes before it, and brings its own.
  expect(buildValues({ LOCAL_BACKEND_URL, FIREBASE_PROJECT_ID: 'lumaro' })).toEqual(
    buildValues({}),
  );
});

test('the example file lists every value of the app', () => {
  const example = readFileSync('.env.example', 'utf8');
  const missing = Object.keys(buildValues({})).filter((key) => !example.includes(`\n${key}=`));
  expect(missing).toEqual([]);
});
