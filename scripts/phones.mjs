// npm run phones: bundles the app for both systems, generates the native projects and checks them.
import {
  buildIcons,
  checkNode,
  findSettings,
  installPackages,
  OFFLINE_EXPO,
  run,
  tool,
} from './steps.mjs';

checkNode();
installPackages();
findSettings();
buildIcons();

for (const platform of ['ios', 'android']) {
  console.log(`\n— Bundle for ${platform}`);
  run(tool('expo'), ['export', '--platform', platform, '--output-dir', `dist/${platform}`], {
    env: OFFLINE_EXPO,
    quiet: true,
  });
}

run(tool('tsx'), ['scripts/phones/generate.ts']);
