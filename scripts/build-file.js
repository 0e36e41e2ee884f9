const { existsSync, readdirSync } = require('node:fs');
const path = require('node:path');

const folder = path.join(__dirname, '..', 'builds');

/**
 * The settings file of the build that APP_BUILD names: one of `builds/`, or a path to a
 * file kept elsewhere, which is how released apps get their hosts and keys.
 */
function buildFile(name = process.env.APP_BUILD || 'general') {
  const file = /[\\/]/.test(name) ? path.resolve(name) : path.join(folder, `${name}.json`);
  if (!existsSync(file)) {
    const known = readdirSync(folder).map((entry) => path.parse(entry).name);
    throw new Error(
      `There is no build "${name}". Known: ${known.join(', ')}, or a path to a settings file.`,
    );
  }
  return file;
}

module.exports = { buildFile };
