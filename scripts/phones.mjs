// Builds the phone bundles of both builds' platforms and generates the native projects.
import { rmSync } from 'node:fs';
import path from 'node:path';
import { buildIcons, checkNode, installPackages, OFFLINE_EXPO, root, run, tool } from './steps.mjs';

checkNode();
installPackages();
buildIcons();

for (const platform of ['ios', 'android']) {
  console.log(`\n— Bundle for ${platform}`);
  run(tool('expo'), ['export', '--platform', platform, '--output-dir', `dist/${platform}`], {
    env: OFFLINE_EXPO,
    quiet: true,
  });
}

console.log('\n— Native projects');
for (const folder of ['ios', 'android'])
  rmSync(path.join(root, folder), { recursive: true, force: true });
run(tool('expo'), ['prebuild', '--no-install', '--clean'], { env: OFFLINE_EXPO, quiet: true });
