// What the build wrote into the app, for tests in Node.
interface Extra {
  values: Record<string, string>;
  firebase: object | null;
  localBackend: string | null;
  hasGoogleServices: boolean;
}

export const extra: Extra = {
  values: {},
  firebase: null,
  localBackend: null,
  hasGoogleServices: false,
};

export default { expoConfig: { extra } };
