// npm test: everything that must hold, from the format of the files to journeys in a browser.
import { readdirSync } from 'node:fs';
import {
  buildForBrowser,
  buildIcons,
  checkNode,
  findBrowser,
  installPackages,
  root,
  run,
  tool,
} from './steps.mjs';

const step = (title, work) => {
  const start = Date.now();
  console.log(`\n— ${title}`);
  work();
  console.log(`  ${((Date.now() - start) / 1000).toFixed(0)} s`);
};

checkNode();
installPackages();
buildIcons();
const browser = findBrowser();

step('Format and lint', () => run(tool('biome'), ['ci', '--error-on-warnings']));
step('Types', () => run(tool('tsc'), ['--noEmit']));
step('Types, phone', () => run(tool('tsc'), ['--noEmit', '-p', 'tsconfig.phone.json']));
step('Types, browser', () => run(tool('tsc'), ['--noEmit', '-p', 'tsconfig.web.json']));
step('Unit tests', () => run(tool('jest'), ['--ci', '--silent']));
step('Walk on phones', () =>
  run(tool('jest'), ['--ci', '--silent', '--config', 'tests/phone/jest.config.js']),
);

step('Journeys', () => {
  const apps = { GENERAL_APP: buildForBrowser('general'), QRD_APP: buildForBrowser('qrd-events') };
  const journeys = readdirSync(`${root}/e2e/journeys`);
  // Four browsers at once keep a common machine busy, and leave each time to answer.
  const options = ['--import', 'tsx', '--test', '--test-force-exit', '--test-concurrency=4'];
  run(process.execPath, [...options, ...journeys.map((name) => `e2e/journeys/${name}`)], {
    env: { ...apps, BROWSER_PATH: browser },
  });
});
