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

// Tests run the browser's side of `src/platform/`.
const shared = {
  testEnvironment: 'node',
  globals: { __DEV__: false },
  moduleFileExtensions: ['web.ts', 'web.tsx', 'web.js', 'ts', 'tsx', 'js', 'json', 'node'],
  transformIgnorePatterns: [`/node_modules/(?!(${TRANSFORMED.join('|')}))`],
  transform: {
    '\\.[jt]sx?$': ['babel-jest', { caller: { name: 'metro', platform: 'web' } }],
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
  setupFiles: ['<rootDir>/tests/support/xmlHttpRequest.js'],
};

module.exports = {
  projects: [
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
      setupFiles: [],
    },
    {
      ...shared,
      displayName: 'bench',
      testMatch: ['<rootDir>/src/**/*.bench.ts'],
    },
  ],
};
