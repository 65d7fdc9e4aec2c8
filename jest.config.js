// Modules that ship as ES modules or with JSX.
const TRANSFORMED = [
  'react-native',
  '@react-native',
  'expo',
  '@expo',
  '@react-navigation',
  '@shopify',
  'cheap-ruler',
  'd3-',
  'internmap',
];

const LONG_TIMERS = '<rootDir>/tests/support/longTimers.js';

const exceptModules = (names) => `/node_modules/(?!(${names.join('|')}))`;

const compilerFor = (platform) => ['babel-jest', { caller: { name: 'metro', platform } }];

// Most tests run the browser's side of `src/platform/`.
const shared = {
  testEnvironment: 'node',
  globals: { __DEV__: false },
  moduleFileExtensions: ['web.ts', 'web.tsx', 'web.js', 'ts', 'tsx', 'js', 'json', 'node'],
  transformIgnorePatterns: [exceptModules(TRANSFORMED)],
  transform: {
    '\\.[jt]sx?$': compilerFor('web'),
    '\\.(png|ttf)$': '<rootDir>/tests/support/asset.js',
    '\\.sqlite3$': '<rootDir>/tests/support/shippedFile.js',
  },
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@react-native-community/netinfo$': '<rootDir>/tests/support/netInfo.ts',
    '^sql.js/dist/sql-wasm.wasm$': '<rootDir>/tests/support/sqlEngine.js',
    '^expo-constants$': '<rootDir>/tests/support/expoConstants.ts',
    // The build that talks to the server over HTTP, as in the app.
    '^@firebase/firestore$': '<rootDir>/node_modules/@firebase/firestore/dist/index.cjs.js',
  },
  setupFiles: [LONG_TIMERS, '<rootDir>/tests/support/xmlHttpRequest.js'],
};

// These run the phone's side with the packages' own code; only what is native below it is faked.
const phone = (system) => ({
  displayName: system,
  testMatch: ['<rootDir>/tests/phones/**/*.test.{ts,tsx}'],
  testEnvironment: 'node',
  testEnvironmentOptions: { customExportConditions: ['react-native'] },
  globals: { __DEV__: false },
  moduleFileExtensions: [system, 'native', '']
    .flatMap((side) => ['ts', 'tsx', 'js'].map((type) => (side ? `${side}.${type}` : type)))
    .concat('json'),
  transformIgnorePatterns: [exceptModules([...TRANSFORMED, 'firebase', '@firebase', '@invertase'])],
  transform: {
    '\\.m?[jt]sx?$': compilerFor(system),
    '\\.(png|ttf|sqlite3)$': '<rootDir>/tests/phones/support/bundledFile.js',
  },
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    // As on a phone: the compiled files don't say which properties a screen has.
    '^react-native-screens$': '<rootDir>/node_modules/react-native-screens/src/index',
  },
  setupFiles: [LONG_TIMERS, '<rootDir>/tests/phones/support/start.ts'],
});

module.exports = {
  // Most tests take milliseconds, but not on a busy machine. Whatever hangs still fails.
  testTimeout: 180_000,
  projects: [
    phone('ios'),
    phone('android'),
    {
      ...shared,
      displayName: 'unit',
      testMatch: [
        '<rootDir>/{src,local-backend,scripts}/**/*.test.{ts,tsx}',
        '<rootDir>/tests/unit/**/*.test.ts',
      ],
    },
    {
      ...shared,
      displayName: 'browser',
      testMatch: ['<rootDir>/tests/browser/**/*.test.ts'],
      globalSetup: '<rootDir>/tests/browser/support/buildApp.ts',
      setupFiles: [],
    },
    {
      ...shared,
      displayName: 'bench',
      testMatch: ['<rootDir>/src/**/*.bench.ts'],
    },
  ],
};
