const { existsSync, mkdirSync, readFileSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const { buildSync } = require('esbuild');

const root = path.join(__dirname, '..');

/**
 * A file with the parts of a library that a module of ours names, and no others. Metro would keep
 * all of the library, up to ten times as much, in the script that every start waits for.
 */
function trimLibrary(door) {
  const file = path.join(root, 'dist', 'trimmed', `${path.parse(door).name}.js`);
  const [{ text }] = buildSync({
    entryPoints: [path.join(root, door)],
    bundle: true,
    format: 'esm',
    write: false,
  }).outputFiles;
  // Another build may be reading it.
  if (existsSync(file) && readFileSync(file, 'utf8') === text) return file;
  mkdirSync(path.dirname(file), { recursive: true });
  writeFileSync(file, text);
  return file;
}

module.exports = { trimLibrary };
