const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { buildFile } = require('./scripts/build-file');
const { trimLibrary } = require('./scripts/trim-library');

const config = getDefaultConfig(__dirname);
const settings = buildFile();
const standIns = new Map([
  ['build-settings', settings],
  ['@/api/valibot', trimLibrary('src/api/valibot.ts')],
  ['@/platform/aes', trimLibrary('src/platform/aes.ts')],
  ['@/platform/cryptography', trimLibrary('src/platform/cryptography.ts')],
]);

// Released apps keep their settings outside the project, where the bundler looks only when told.
config.watchFolders = [...config.watchFolders, path.dirname(settings)];
config.resolver.assetExts.push('woff2');

const lateCode = path.join(__dirname, 'src', 'platform', 'lateCode.web.ts');
/** Every animation would bring React Native's lists along, which nothing here animates. */
const NOT_IN_BROWSER = /\/Animated(Flat|Section)List$/;
// Of redux-saga, the build for bundlers: else a second one gets into the script.
config.resolver.unstable_conditionsByPlatform.web.push('module');

function resolveInBrowser(context, name) {
  if (name === config.transformer.asyncRequireModulePath) {
    return { type: 'sourceFile', filePath: lateCode };
  }
  if (NOT_IN_BROWSER.test(name)) return { type: 'empty' };
  // Code that runs late asks by `require`, which must not get it a second build of a library.
  const isOurs = /\.(mjs|tsx?)$/.test(context.originModulePath) && !name.startsWith('@babel/');
  const isESMImport = context.isESMImport || isOurs;
  return context.resolveRequest({ ...context, isESMImport }, name, 'web');
}

config.resolver.resolveRequest = (context, name, platform) => {
  if (standIns.has(name)) return { type: 'sourceFile', filePath: standIns.get(name) };
  if (platform === 'web') return resolveInBrowser(context, name);
  return context.resolveRequest(context, name, platform);
};

// In a browser a module runs when it is first used, not when the app starts.
const runLate = { experimentalImportSupport: false, inlineRequires: true };
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (entries, options, getDependencies) =>
  options.platform === 'web'
    ? { transform: runLate }
    : getTransformOptions(entries, options, getDependencies);

module.exports = config;
