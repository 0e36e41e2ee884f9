const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { buildFile } = require('./scripts/build-file');

const config = getDefaultConfig(__dirname);
const settings = buildFile();

// Released apps keep their settings outside the project, where the bundler looks only when told.
config.watchFolders = [...config.watchFolders, path.dirname(settings)];
config.resolver.assetExts.push('woff2');
config.resolver.resolveRequest = (context, name, platform) =>
  name === 'build-settings'
    ? { type: 'sourceFile', filePath: settings }
    : context.resolveRequest(context, name, platform);

module.exports = config;
