const { existsSync, readdirSync, readFileSync } = require('node:fs');
const path = require('node:path');
const { mistakesIn } = require('./settings-mistakes');

const folder = path.join(__dirname, '..', 'builds');

function findMistakes(file) {
  const text = readFileSync(file, 'utf8');
  try {
    return mistakesIn(JSON.parse(text));
  } catch (error) {
    const lineOf = (place) => text.slice(0, place).split('\n').length;
    return [error.message.replace(/position (\d+).*/, (_, place) => `line ${lineOf(place)}`)];
  }
}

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
  const mistakes = findMistakes(file);
  if (mistakes.length > 0) throw new Error([`Mistakes in ${file}:`, ...mistakes].join('\n- '));
  return file;
}

module.exports = { buildFile };
