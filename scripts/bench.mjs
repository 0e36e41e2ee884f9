// npm run bench: how fast the app starts on a slow phone that holds a very large event, beside a
// plain HTML page of the same event, in the same run.
import {
  buildForBrowser,
  buildIcons,
  checkNode,
  findBrowser,
  installPackages,
  run,
} from './steps.mjs';

checkNode();
await installPackages();
await buildIcons();
const env = { GENERAL_APP: await buildForBrowser('general'), BROWSER_PATH: findBrowser() };
await run(process.execPath, ['--import', 'tsx', 'e2e/bench/bench.ts', ...process.argv.slice(2)], {
  env,
});
