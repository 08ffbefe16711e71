const {join} = require('node:path');
const {getDefaultConfig} = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// The packages are those of the real app, three folders up.
config.watchFolders = [join(__dirname, '../../../node_modules')];
module.exports = config;
