const {defineConfig} = require('eslint/config');
const expo = require('eslint-config-expo/flat');

// Some modules have a file for each phone system and none for all of them.
const extensions = ['.ts', '.tsx', '.android.ts', '.js', '.json', '.d.ts'];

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
      // Libraries such as axios are meant to be used through their default export.
      'import/no-named-as-default-member': 'off',
    },
  },
  {
    files: ['scripts/**', 'local-backend/**', 'journeys/**'],
    rules: {'no-console': 'off', '@typescript-eslint/no-require-imports': 'off'},
  },
  {
    // The test runner reads from the pattern which fixtures a function wants, an empty one included.
    files: ['journeys/**'],
    rules: {'no-empty-pattern': 'off'},
  },
]);
