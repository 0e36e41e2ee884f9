// npm run soak -- [kills] [seed]: kills the app at random moments while it stores, 200 times unless
// told otherwise, and looks whether it always comes back whole. The seed of a run that failed
// brings its moments again.
import {
  buildForBrowser,
  buildIcons,
  checkNode,
  findBrowser,
  installPackages,
  run,
  stop,
} from './steps.mjs';

const [kills = '200', seed = ''] = process.argv.slice(2);
if (!/^[1-9]\d*$/.test(kills) || !/^\d*$/.test(seed)) {
  stop('Two whole numbers at most: npm run soak -- [kills] [seed]');
}

checkNode();
await installPackages();
await buildIcons();
await run(
  process.execPath,
  ['--import', 'tsx', '--test', '--test-force-exit', 'e2e/journeys/killed.journey.ts'],
  {
    env: {
      GENERAL_APP: await buildForBrowser('general'),
      BROWSER_PATH: findBrowser(),
      KILLS: kills,
      SEED: seed,
    },
  },
);
