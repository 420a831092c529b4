import reactHooks from 'eslint-plugin-react-hooks';
import tseslint from 'typescript-eslint';
import { ownFolderRule } from './scripts/tools/ownFolderRule.mjs';

// Few rules: those that find real faults, and those that hold the borders an import graph can't see.
const storeTypes = {
  regex: 'App/store/rootReducer$',
  allowTypeImports: true,
  message: 'Import the state as a type only: its module loads every slice.',
};
const phoneFacts = [
  {
    name: 'react-native',
    importNames: ['Platform', 'Dimensions', 'useWindowDimensions'],
    message: 'Ask platform/os and platform/frame: in a browser the app is a phone-sized frame.',
  },
  { name: 'expo-linear-gradient', message: 'Take platform/gradient: in a browser it draws only once.' },
];
const sheetFrames = {
  name: '@gorhom/bottom-sheet',
  importNames: ['default', 'BottomSheet', 'BottomSheetModal'],
  message:
    'Take a frame from src/shared/ui/BottomSheet: it knows the back button, links and what waits its turn.',
};
const kitBar = {
  regex: '(^|/)design(/index)?$|^libs/design-kit(/index|/NavigationBar/(NavigationBar|options))?$',
  importNames: ['NavigationBar', 'NavigationBarSize', 'LeftButtonType', 'RightButtonType'],
  message: "This is the design kit's bar. Screens have the app's own: src/shared/ui/NavigationBar.",
};

export default tseslint.config(
  { ignores: ['node_modules', 'android', 'dist', 'build', 'ios', 'scripts/toolkit-only'] },
  { linterOptions: { reportUnusedDisableDirectives: 'error' } },
  {
    files: ['**/*.{ts,tsx}'],
    languageOptions: {
      parser: tseslint.parser,
      parserOptions: { projectService: true },
    },
    plugins: { '@typescript-eslint': tseslint.plugin, 'react-hooks': reactHooks },
    rules: {
      'no-debugger': 'error',
      'no-restricted-syntax': [
        'error',
        {
          selector:
            'JSXAttribute[name.name=/^on(.*Pointer|Touch(Start|Move|End|Cancel)|Mouse(Move|Over|Out|Enter|Leave))/]',
          message: 'In a browser React does not hear this event: see platform/appRegistry.',
        },
      ],
      'no-self-compare': 'error',
      'no-template-curly-in-string': 'error',
      'no-unreachable-loop': 'error',
      'no-unsafe-finally': 'error',
      'no-unsafe-optional-chaining': 'error',
      'react-hooks/rules-of-hooks': 'error',
      'react-hooks/exhaustive-deps': 'error',
      '@typescript-eslint/await-thenable': 'error',
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-floating-promises': [
        'error',
        // Dispatched requests report their failure in the state.
        {
          allowForKnownSafePromises: [{ from: 'package', name: 'SafePromise', package: '@reduxjs/toolkit' }],
        },
      ],
      '@typescript-eslint/no-for-in-array': 'error',
      '@typescript-eslint/no-misused-promises': ['error', { checksVoidReturn: false }],
      '@typescript-eslint/no-unused-expressions': 'error',
      '@typescript-eslint/no-unused-vars': [
        'error',
        { argsIgnorePattern: '^_', varsIgnorePattern: '^_', ignoreRestSiblings: true },
      ],
      '@typescript-eslint/only-throw-error': 'error',
      '@typescript-eslint/restrict-plus-operands': 'error',
      '@typescript-eslint/switch-exhaustiveness-check': [
        'error',
        { considerDefaultExhaustiveForUnions: true },
      ],
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    plugins: { house: { rules: { 'own-folder': ownFolderRule } } },
    rules: {
      'house/own-folder': 'error',
      '@typescript-eslint/no-restricted-imports': [
        'error',
        { paths: [...phoneFacts, sheetFrames], patterns: [storeTypes, kitBar] },
      ],
    },
  },
  {
    files: ['src/shared/**/*.{ts,tsx}'],
    rules: {
      '@typescript-eslint/no-restricted-imports': [
        'error',
        { paths: phoneFacts, patterns: [storeTypes, kitBar] },
      ],
    },
  },
  {
    files: ['src/shared/design/index.ts', 'src/Gallery/**/*.tsx'],
    rules: {
      '@typescript-eslint/no-restricted-imports': ['error', { paths: phoneFacts, patterns: [storeTypes] }],
    },
  },
  {
    // Those that build a store need the reducer itself.
    files: ['src/App/store/*.ts', 'src/testing/*.ts'],
    rules: { '@typescript-eslint/no-restricted-imports': ['error', { paths: phoneFacts }] },
  },
  {
    files: ['libs/**/*.{ts,tsx}'],
    rules: { '@typescript-eslint/no-restricted-imports': ['error', { paths: phoneFacts }] },
  },
);
