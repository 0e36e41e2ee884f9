const { existsSync, mkdirSync, readFileSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const { buildSync } = require('esbuild');

const root = path.join(__dirname, '..');

/**
 * A file with the parts of valibot that `src/api/valibot.ts` names, and no others. Metro would keep
 * all of the library, ten times as much, in the script that every start waits for.
 */
function trimValibot() {
  const file = path.join(root, 'dist', 'valibot.js');
  const entryPoints = [path.join(root, 'src', 'api', 'valibot.ts')];
  const [{ text }] = buildSync({
    entryPoints,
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

module.exports = { trimValibot };
