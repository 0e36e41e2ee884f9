const { mkdirSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

/**
 * Adds files to the Android app.
 * @param {import('expo/config').ExpoConfig} config
 * @param {Record<string, string>} files Their texts by their paths below `app/src`.
 */
const withAndroidFiles = (config, files) =>
  withDangerousMod(config, [
    'android',
    (project) => {
      for (const [name, text] of Object.entries(files)) {
        const file = path.join(project.modRequest.platformProjectRoot, 'app/src', name);
        mkdirSync(path.dirname(file), { recursive: true });
        writeFileSync(file, text);
      }
      return project;
    },
  ]);

module.exports = { withAndroidFiles };
