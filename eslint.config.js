const {defineConfig} = require('eslint/config');
const expo = require('eslint-config-expo/flat');
const kitEntryRule = require('./scripts/lib/kitEntryRule');

// Some modules have a file for each phone system and none for all of them.
const extensions = ['.ts', '.tsx', '.android.ts', '.js', '.json', '.d.ts'];

const core = './src/modules/core';
const features = ['./src/modules/!(core)/**', './src/legacy-microfrontends/*/**'];
const host = './src/legacy-microfrontends/host';
const services = [`${core}/!(shell)/**`, './src/platform/**', './src/data/**'];

/** Who may not import what, and why. Tests may. */
const zones = [
  {
    target: ['./*', './src/!(legacy-microfrontends)/**', './src/legacy-microfrontends/!(host){,/**}'],
    from: host,
    message: 'What is offered to embedded modules stays out of the app. The app has its own in core.',
  },
  {
    target: [...features, ...services],
    from: `${core}/shell`,
    message: 'Only App.tsx imports the shell. Open screens by their names; ScreenProps has their params.',
  },
  {
    target: services,
    from: features,
    message: 'What all features share knows none of them.',
  },
  {
    target: features.map((feature) => `${feature}/!(useCreateFirstStore|useFlowUser).ts*`),
    from: `${core}/toast/toastHost.ts`,
    message: 'Take useToast.',
  },
  {
    target: './src/modules/!(core|Alerts|HomeV2|Profile)/**',
    from: `${core}/design/legacy`,
    message: 'New screens are made of native-ui-kit and core/design.',
  },
];

/** The React Compiler knows hooks by their name alone, and moves calls of others. */
const namelessHooks = ['> CallExpression', '> CallExpression > CallExpression'].map((call) => ({
  selector: `VariableDeclarator[id.name=/^(?!use[A-Z])/] ${call}[callee.name='create']`,
  message: 'Name the store use…, or take createStore and read it by useStore.',
}));

/** One look-behind keeps an iPhone from loading the whole file before iOS 16.4. */
const LOOK_BEHIND = {
  selector: 'Literal[regex.pattern=/\\(\\?<[=!]/]',
  message: 'Write it without a look-behind.',
};

/** React Native's own doesn't know where on the screen it stands, and on Android hangs in the air afterwards. */
const KEYBOARD_VIEW = {
  name: 'react-native',
  importNames: ['KeyboardAvoidingView'],
  message: 'Take native-ui-kit/keyboard/AboveKeyboard.',
};

/** It shows a field that was emptied as it was before. */
const FIELD_CONTROLLER = {
  name: 'react-hook-form',
  importNames: ['Controller', 'useController'],
  message: 'Take core/forms/useController.',
};

module.exports = defineConfig([
  {ignores: ['**/*.json', 'dist/**', '.expo/**', 'android/**', 'ios/**', '.data/**', 'journeys/results/**']},
  expo,
  {
    settings: {'import/resolver': {typescript: {project: './tsconfig.json', extensions}}},
    rules: {
      eqeqeq: ['error', 'smart'],
      // Enumerations are a constant and a type of one name; the compiler reports real slips.
      '@typescript-eslint/no-redeclare': 'off',
      'no-console': 'error',
      'no-restricted-imports': ['error', KEYBOARD_VIEW, FIELD_CONTROLLER],
      // Libraries such as axios are meant to be used through their default export.
      'import/no-named-as-default-member': 'off',
    },
  },
  {
    files: ['src/**', 'App.tsx'],
    plugins: {kit: {rules: {entry: kitEntryRule}}},
    rules: {'kit/entry': 'error'},
  },
  {
    files: ['src/**', 'native-ui-kit/src/**', 'App.tsx', 'index.ts'],
    ignores: ['**/*.test.*', '**/testing/**'],
    rules: {
      'import/no-restricted-paths': ['error', {zones}],
      'no-restricted-syntax': ['error', ...namelessHooks, LOOK_BEHIND],
    },
  },
  {
    // A promise in place of what it brings is always true, and a callback such as `onSuccess` that waits leaves its form
    // too late. The types of the browser's files are another project's.
    files: ['src/**/*.{ts,tsx}', 'native-ui-kit/src/**/*.{ts,tsx}'],
    ignores: ['**/*.web.*'],
    languageOptions: {parserOptions: {projectService: true}},
    rules: {
      '@typescript-eslint/no-misused-promises': [
        'error',
        {
          // All but properties.
          checksVoidReturn: {
            arguments: false,
            attributes: false,
            inheritedMethods: false,
            returns: false,
            variables: false,
          },
        },
      ],
    },
  },
  {
    files: ['scripts/**', 'local-backend/**', 'journeys/**', 'native-ui-kit/gallery/*.mjs'],
    rules: {'no-console': 'off', '@typescript-eslint/no-require-imports': 'off'},
  },
  {
    // The test runner reads from the pattern which fixtures a function wants, an empty one included.
    files: ['journeys/**'],
    rules: {'no-empty-pattern': 'off'},
  },
]);
