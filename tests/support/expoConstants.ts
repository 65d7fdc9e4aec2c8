// What the build wrote into the app, for tests in Node.
interface Extra {
  values: Record<string, string>;
  firebase: object | null;
  localBackend: string | null;
}

export const extra: Extra = { values: {}, firebase: null, localBackend: null };

export default { expoConfig: { extra } };
