// What the commands share: each step does its own set-up and says in one line what is wrong.
import { execFileSync, spawn } from 'node:child_process';
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = path.join(path.dirname(fileURLToPath(import.meta.url)), '..');
const inRoot = (...parts) => path.join(root, ...parts);

/** Ends the command with one clear line. */
export function stop(message) {
  console.error(message);
  process.exit(1);
}

const underWay = new Set();
process.on('exit', () => {
  for (const child of underWay) child.kill();
});

/** Runs a program to its end. Its failure is the command's, and ends what runs beside it. */
export function run(program, args, { env = {}, quiet = false } = {}) {
  const child = spawn(program, args, {
    cwd: root,
    stdio: quiet ? ['ignore', 'ignore', 'inherit'] : ['ignore', 'inherit', 'inherit'],
    env: { ...process.env, ...env },
  });
  underWay.add(child);
  return new Promise((resolve) => {
    child.on('error', (error) => stop(`${program} could not be started: ${error.message}`));
    child.on('exit', (status) => {
      underWay.delete(child);
      if (status !== 0) stop(`"${[path.basename(program), ...args].join(' ')}" failed.`);
      resolve();
    });
  });
}

/** A program of the installed packages. */
export const tool = (name) => inRoot('node_modules', '.bin', name);

export function checkNode() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    stop(`Node 20.19 or newer is needed; this is ${process.versions.node}.`);
  }
}

const modified = (file) => (existsSync(file) ? statSync(file).mtimeMs : 0);

export async function installPackages() {
  const installed = modified(inRoot('node_modules', '.package-lock.json'));
  if (installed >= modified(inRoot('package-lock.json'))) return;
  console.log('Installing packages …');
  await run('npm', ['ci', '--no-audit', '--no-fund'], { quiet: true });
}

export const buildIcons = () => run(tool('tsx'), ['scripts/build-icons.ts']);

/** When anything below these was last changed. */
function newest(...entries) {
  return Math.max(
    ...entries.map((entry) => {
      const stats = statSync(entry);
      if (!stats.isDirectory()) return stats.mtimeMs;
      return Math.max(
        stats.mtimeMs,
        newest(...readdirSync(entry).map((name) => path.join(entry, name))),
      );
    }),
  );
}

const SOURCES = ['src', 'public', 'builds', 'scripts', 'app.config.ts', 'metro.config.js'];

/** Code that only late parts of the app share waits for the first of them (`src/platform/lateCode.web.ts`). */
function fetchSharedCodeLate(page) {
  const script = /<script src="([^"]*\/__common-[^"]*)" defer><\/script>/;
  const html = readFileSync(page, 'utf8');
  if (!script.test(html)) stop('The page no longer names the code that late parts share.');
  writeFileSync(page, html.replace(script, '<meta name="shared-code" content="$1" />'));
}

/** Until an organiser's app draws, its page looks like the launch screen on phones. */
function colorPage(page, { background, backgroundDarkmode }) {
  const night = `body { background: ${backgroundDarkmode}; } #first-loader { filter: invert(1); }`;
  const rules = [
    background && `body { background: ${background}; }`,
    backgroundDarkmode && `@media (prefers-color-scheme: dark) { ${night} }`,
  ].filter(Boolean);
  const html = readFileSync(page, 'utf8');
  writeFileSync(page, html.replace('</style>', `${rules.join('\n')}</style>`));
}

/** The settings file of a build. A mistake in it ends the command before anything is built. */
export function findSettings(build) {
  const { buildFile } = createRequire(import.meta.url)('./build-file.js'); // needs the packages
  try {
    return buildFile(build);
  } catch (error) {
    return stop(error.message);
  }
}

/** The folder of the browser app of this build, made anew when its sources are newer. */
export async function buildForBrowser(build = 'general') {
  const settings = findSettings(build);
  const { app } = JSON.parse(readFileSync(settings, 'utf8'));
  const sources = [...SOURCES, app.images].filter(Boolean).map((name) => path.resolve(root, name));
  const folder = inRoot('dist', 'web', path.parse(settings).name);
  const stamp = path.join(folder, '.built');
  if (modified(stamp) > newest(settings, ...sources)) return folder;
  console.log(`Building the browser app (${path.parse(settings).name}) …`);
  await run(
    tool('expo'),
    ['export', '--platform', 'web', '--output-dir', path.relative(root, folder)],
    {
      env: { ...OFFLINE_EXPO, APP_BUILD: settings },
      quiet: true,
    },
  );
  fetchSharedCodeLate(path.join(folder, 'index.html'));
  colorPage(path.join(folder, 'index.html'), app);
  // What the page keeps for a start without a connection.
  const files = readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter(
      (entry) =>
        entry.isFile() && !/^(index\.html|metadata\.json|service-worker\.js)$/.test(entry.name),
    )
    .map(
      (entry) =>
        `/${path.relative(folder, path.join(entry.parentPath, entry.name)).replaceAll(path.sep, '/')}`,
    );
  writeFileSync(path.join(folder, 'app-files.json'), JSON.stringify(files));
  writeFileSync(stamp, '');
  return folder;
}

/** Expo's command line looks for the network and asks questions unless told not to. */
export const OFFLINE_EXPO = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };

const BROWSERS = [
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'microsoft-edge',
];
const MAC_BROWSER = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';

function browserOnPath() {
  for (const folder of (process.env.PATH ?? '').split(path.delimiter)) {
    const found = BROWSERS.map((name) => path.join(folder, name)).find(existsSync);
    if (found) return found;
  }
  return existsSync(MAC_BROWSER) ? MAC_BROWSER : undefined;
}

const isDebianAsRoot = () =>
  process.getuid?.() === 0 &&
  existsSync('/etc/os-release') &&
  /debian/i.test(readFileSync('/etc/os-release', 'utf8'));

/** The Chromium that the journeys drive: BROWSER_PATH, one on PATH, or on Debian a new one. */
export function findBrowser() {
  const named = process.env.BROWSER_PATH;
  if (named) return existsSync(named) ? named : stop(`BROWSER_PATH names no file: ${named}`);
  const found = browserOnPath();
  if (found) return found;
  if (!isDebianAsRoot()) {
    stop('The journeys need Chromium or Chrome: install it, or name it in BROWSER_PATH.');
  }
  console.log('Installing Chromium …');
  try {
    execFileSync('apt-get', ['update'], { stdio: 'ignore' });
    execFileSync('apt-get', ['install', '-y', 'chromium'], { stdio: 'ignore' });
  } catch {
    stop('Chromium could not be installed: install it, or name a browser in BROWSER_PATH.');
  }
  return browserOnPath() ?? stop('Chromium was installed, but is not on PATH.');
}
