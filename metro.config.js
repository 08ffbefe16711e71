const {getDefaultConfig} = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when something of it is first used, which opens the first screen sooner.
config.transformer.getTransformOptions = async () => ({transform: {inlineRequires: true}});

module.exports = config;
