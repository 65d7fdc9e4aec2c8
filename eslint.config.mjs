import tseslint from 'typescript-eslint';
import { layersRule } from './tools/eslint/layers.mjs';
import { stopsRule } from './tools/eslint/stops.mjs';

const NATIVE_MODULES = [
  'firebase',
  'firebase/*',
  '@react-native-firebase/*',
  '@react-native-google-signin/*',
  '@invertase/*',
  '@react-native-community/datetimepicker',
  'react-native-branch',
  'react-native-fbsdk-next',
  'react-native-maps',
  'react-native-notify-kit',
  'expo-constants',
  'expo-device',
  'expo-file-system',
  'expo-image-manipulator',
  'expo-image-picker',
  'expo-intent-launcher',
  'expo-localization',
  'expo-location',
  'expo-mail-composer',
  'expo-media-library',
  'expo-sqlite',
  'expo-store-review',
  'expo-web-browser',
  'leaflet',
  'sql.js',
];

export default tseslint.config(
  { ignores: ['node_modules', 'dist', '.expo', '.local', 'android', 'ios', '*.js'] },
  ...tseslint.configs.recommended,
  {
    plugins: { lumaro: { rules: { layers: layersRule, stops: stopsRule } } },
    rules: {
      'lumaro/layers': 'error',
      eqeqeq: ['error', 'always', { null: 'ignore' }],
      // Records merge a class with a namespace for their nested types and tables.
      '@typescript-eslint/no-namespace': 'off',
      '@typescript-eslint/no-unused-vars': [
        'error',
        { argsIgnorePattern: '^_', ignoreRestSiblings: true },
      ],
      '@typescript-eslint/consistent-type-imports': ['error', { fixStyle: 'inline-type-imports' }],
    },
  },
  {
    files: ['**/*.ts', '**/*.tsx'],
    languageOptions: {
      // Each file is read with the first that has it: few are the phones' alone.
      parserOptions: { project: ['tsconfig.tools.json', 'tsconfig.web.json', 'tsconfig.json'] },
    },
    rules: {
      '@typescript-eslint/await-thenable': 'error',
      '@typescript-eslint/no-floating-promises': 'error',
      '@typescript-eslint/no-misused-promises': 'error',
    },
  },
  {
    files: ['src/**/*.ts', 'src/**/*.tsx'],
    ignores: ['**/*.test.*', '**/*.bench.ts'],
    rules: { 'lumaro/stops': 'error' },
  },
  {
    files: ['src/**'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          paths: [
            {
              name: 'date-fns',
              allowTypeImports: true,
              message: 'The app would carry all of it: import each function from its own file.',
            },
          ],
        },
      ],
    },
  },
  {
    files: ['src/ui/**', 'src/scenes/**'],
    ignores: ['**/*.test.*'],
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector:
            ':matches(ClassDeclaration, TSInterfaceDeclaration)[id.name=/Model$/] :matches(PropertyDefinition, TSPropertySignature, TSParameterProperty):not([readonly=true], [key.name=/^(view|cell)Interface$/])',
          message: 'A model is changed by `redraw`, or its view would stay as it was: readonly.',
        },
        {
          selector: 'CallExpression[callee.property.name="assign"] > NewExpression:first-child',
          message: 'Use `fill`: it checks names and types.',
        },
      ],
    },
  },
  { files: ['**/*.js'], rules: { '@typescript-eslint/no-require-imports': 'off' } },
  {
    files: ['src/**'],
    ignores: ['src/platform/**'],
    rules: {
      'no-restricted-globals': ['error', 'window', 'document', 'navigator', 'localStorage'],
      '@typescript-eslint/no-restricted-imports': [
        'error',
        {
          patterns: [{ group: NATIVE_MODULES, message: 'Use a module of src/platform.' }],
          paths: [
            {
              name: 'react-native',
              importNames: ['Platform'],
              message: 'Use src/platform/operatingSystem.',
            },
          ],
        },
      ],
    },
  },
);
