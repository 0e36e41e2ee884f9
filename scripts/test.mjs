// npm test: everything that must hold, from the format of the files to journeys in a browser.
// npm test seats chat: only the journeys of these names.
import { readdirSync } from 'node:fs';
import { availableParallelism } from 'node:os';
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

const step = async (title, work) => {
  const start = Date.now();
  console.log(`\n— ${title}`);
  const result = await work();
  console.log(`  ${title}: ${((Date.now() - start) / 1000).toFixed(0)} s`);
  return result;
};

const named = process.argv.slice(2);

checkNode();
await installPackages();
await buildIcons();
const browser = findBrowser();

async function checkCode() {
  await step('Format and lint', () => run(tool('biome'), ['ci', '--error-on-warnings']));
  await step('Types', () => run(tool('tsc'), ['--noEmit']));
  await step('Types, phone', () => run(tool('tsc'), ['--noEmit', '-p', 'tsconfig.phone.json']));
  await step('Types, browser', () => run(tool('tsc'), ['--noEmit', '-p', 'tsconfig.web.json']));
}

async function testUnits() {
  const jest = (...options) => run(tool('jest'), ['--ci', '--silent', ...options]);
  await step('Unit tests', () => jest());
  await step('Walk on phones', () => jest('--config', 'tests/phone/jest.config.js'));
}

const isWhole = named.length === 0;
if (isWhole) await checkCode();
const [apps] = await Promise.all([
  step('Browser apps', async () => ({
    GENERAL_APP: await buildForBrowser('general'),
    QRD_APP: await buildForBrowser('qrd-events'),
  })),
  isWhole && testUnits(),
]);

await step('Journeys', () => {
  const files = isWhole
    ? readdirSync(`${root}/e2e/journeys`)
    : named.map((name) => `${name}.journey.ts`);
  const journeys = files.map((file) => `e2e/journeys/${file}`);
  // They wait more than they work, but each has to answer in time.
  const atOnce = Math.max(2, Math.floor(availableParallelism() * 0.75));
  const options = [
    '--import',
    'tsx',
    '--test',
    '--test-force-exit',
    `--test-concurrency=${atOnce}`,
  ];
  return run(process.execPath, [...options, ...journeys], {
    env: { ...apps, BROWSER_PATH: browser },
  });
});
