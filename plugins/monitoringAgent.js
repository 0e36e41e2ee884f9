const { cpSync, readFileSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

const AGENT = '@instana/react-native-agent';
/** Below `android/`. react-native.config.js links this folder in place of the package's own. */
const MENDED_AGENT = 'mended/instana-agent';

/**
 * The agent's build file uses two things that Gradle 9 removed. The Android project gets a mended
 * copy, so that it depends on no install script and outlasts the next install.
 * @param {import('expo/config').ExpoConfig} config
 */
function withMendedAgent(config) {
  return withDangerousMod(config, [
    'android',
    (project) => {
      const { projectRoot, platformProjectRoot } = project.modRequest;
      const from = path.join(projectRoot, 'node_modules', AGENT, 'android');
      const to = path.join(platformProjectRoot, MENDED_AGENT);
      const mended = readFileSync(path.join(from, 'build.gradle'), 'utf8')
        .replace(/^ *jcenter\(\)\r?\n/gm, '')
        .replace(/\.destinationDir\b/g, '.destinationDirectory');
      cpSync(path.join(from, 'src'), path.join(to, 'src'), { recursive: true });
      writeFileSync(path.join(to, 'build.gradle'), mended);
      return project;
    },
  ]);
}

module.exports = { AGENT, MENDED_AGENT, withMendedAgent };
