const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { buildFile } = require('./scripts/build-file');
const { trimValibot } = require('./scripts/trim-valibot');

const config = getDefaultConfig(__dirname);
const settings = buildFile();
const standIns = new Map([
  ['build-settings', settings],
  ['@/api/valibot', trimValibot()],
]);

// Released apps keep their settings outside the project, where the bundler looks only when told.
config.watchFolders = [...config.watchFolders, path.dirname(settings)];
config.resolver.assetExts.push('woff2');
config.resolver.resolveRequest = (context, name, platform) =>
  standIns.has(name)
    ? { type: 'sourceFile', filePath: standIns.get(name) }
    : context.resolveRequest(context, name, platform);

module.exports = config;
