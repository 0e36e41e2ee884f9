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
await installPackages();
findSettings();
await buildIcons();

console.log('\n— Bundles for iOS and Android');
const platforms = ['--platform', 'ios', '--platform', 'android'];
await run(tool('expo'), ['export', ...platforms, '--output-dir', 'dist/phones'], {
  env: OFFLINE_EXPO,
  quiet: true,
});

await run(tool('tsx'), ['scripts/phones/generate.ts']);
