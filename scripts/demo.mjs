// npm run demo [-- --build qrd-events]: the app in a browser, with the local platform behind it.
import { spawn } from 'node:child_process';
import { parseArgs } from 'node:util';
import {
  buildForBrowser,
  buildIcons,
  checkNode,
  installPackages,
  root,
  stop,
  tool,
} from './steps.mjs';

/**
 * parseArgs throws on an unknown option; the first sentence of its message is kept, followed by
 * the options there are.
 */
function readOptions() {
  try {
    return parseArgs({
      options: { build: { type: 'string' }, scale: { type: 'string', default: '1' } },
    }).values;
  } catch (error) {
    return stop(`${error.message.split('.')[0]}. Options: --build <name>, --scale <number>.`);
  }
}

checkNode();
const { build, scale } = readOptions();
await installPackages();
await buildIcons();
const app = await buildForBrowser(build);

const platform = spawn(tool('tsx'), ['server/main.ts', '--app', app, '--scale', scale], {
  cwd: root,
  stdio: 'inherit',
});
// A platform ended by a signal has no exit code, so null becomes 1. Signals are passed on, and
// this process stays until the platform has gone.
platform.on('exit', (code) => process.exit(code ?? 1));
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => platform.kill(signal));
