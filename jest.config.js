// A picked day that becomes the evening before passes every test on a machine in UTC.
process.env.TZ = 'America/Bogota';

const appTransforms = require('jest-expo/jest-preset');

// Packages that ship untranslated modules and so must pass through Babel.
const untranslated = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  '@react-navigation',
  'expo(nent)?',
  '@expo(nent)?',
  'expo-modules-core',
  'firebase',
  '@firebase',
  '@sentry',
  '@splitsoftware',
  '@amplitude',
  'hono',
  '@hono',
  'uuid',
  '@noble',
].join('|');

const shared = {transformIgnorePatterns: [`/node_modules/(?!(${untranslated})[^/]*/)`]};

module.exports = {
  // Tests that draw whole screens over the local back end take their time on a busy machine.
  testTimeout: 20_000,
  // More of them share the memory's speed and end no sooner. Large ones take so long to go that the run complains.
  maxWorkers: '50%',
  workerIdleMemoryLimit: '600MB',
  projects: [
    {
      ...shared,
      displayName: 'app',
      preset: 'jest-expo',
      roots: ['<rootDir>/src', '<rootDir>/native-ui-kit'],
      testEnvironment: '<rootDir>/scripts/jest/environment.js',
      setupFiles: ['<rootDir>/scripts/jest/setup.ts'],
      setupFilesAfterEnv: ['<rootDir>/scripts/jest/strict.ts'],
      moduleNameMapper: {
        ...appTransforms.moduleNameMapper,
        '^@/(.*)$': '<rootDir>/src/$1',
        '^native-ui-kit$': '<rootDir>/native-ui-kit/src',
        '^native-ui-kit/(.*)$': '<rootDir>/native-ui-kit/src/$1',
      },
    },
    {
      ...shared,
      displayName: 'back end',
      testEnvironment: '<rootDir>/scripts/jest/nodeEnvironment.js',
      roots: ['<rootDir>/local-backend'],
      transform: {'\\.[jt]sx?$': ['babel-jest', {caller: {name: 'metro', platform: 'node'}}]},
      moduleNameMapper: {'^@/(.*)$': '<rootDir>/src/$1', '^native-ui-kit/(.*)$': '<rootDir>/native-ui-kit/src/$1'},
    },
  ],
};
