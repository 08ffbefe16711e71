import {readFileSync} from 'node:fs';
import type {ExpoConfig} from 'expo/config';

const settingNames = [...readFileSync('.env', 'utf8').matchAll(/^([A-Z_]+)=/gm)].map(([, name]) => name);
const buildConfiguration = Object.fromEntries(settingNames.map((name) => [name, process.env[name] ?? '']));

const config: ExpoConfig = {
  name: 'Tallimo',
  slug: 'tallimo',
  scheme: 'tallimo',
  version: '3.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['android', 'ios', 'web'],
  android: {package: 'com.tallimo.app'},
  ios: {bundleIdentifier: 'com.tallimo.app', supportsTablet: false},
  web: {bundler: 'metro', output: 'single'},
  experiments: {reactCompiler: true},
  extra: {buildConfiguration},
};

export default config;
