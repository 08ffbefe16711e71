const {readFileSync} = require('node:fs');
const {parseEnv} = require('node:util');
const {getSentryExpoConfig} = require('@sentry/react-native/metro');
const {getDefaultConfig} = require('expo/metro-config');
const {version: appVersion} = require('./package.json');
const {version} = require('./scripts/build/importFromKitFiles');

// Source maps are matched with crash reports by an ID that is written into the script.
const getConfig = process.env.SENTRY_PROJECT ? getSentryExpoConfig : getDefaultConfig;
const config = getConfig(__dirname);

// A module runs when something of it is first used, which opens the first screen sooner.
config.transformer.getTransformOptions = async () => ({transform: {inlineRequires: true}});
// A build holds its version and settings, so one with others can't take up what an earlier one has translated.
const settings = Object.keys(parseEnv(readFileSync(`${__dirname}/.env`, 'utf8')));
config.cacheVersion = JSON.stringify([version, appVersion, settings.map((name) => process.env[name])]);

config.resolver.assetExts.push('woff2');
config.resolver.resolveRequest = (context, name, platform) => {
  const isFrom = (owner) => context.originModulePath.includes(`/node_modules/${owner}/`);

  // Page transitions take one object out of all of react-native-web.
  if (platform === 'web' && name === '../InteractionManager' && isFrom('@react-navigation/stack')) {
    return {type: 'sourceFile', filePath: require.resolve('./scripts/build/InteractionManager')};
  }
  // Error messages in fifty languages, which nothing here shows.
  if (name === '../locales/index.js' && isFrom('zod')) return {type: 'empty'};
  return context.resolveRequest(context, name, platform);
};

module.exports = config;
