// Generates the native projects, and looks in them for what is known to stop a build or a launch.
import path from 'node:path';
import { buildFile } from '../build-file';
import { OFFLINE_EXPO, root, run, stop, tool } from '../steps.mjs';
import { buildChecks } from './checks';
import { writeDummyBuild } from './dummyBuild';
import { fontChecks } from './fonts';
import { permissionChecks } from './permissions';
import { readProjects } from './projects';

async function generate(build: string) {
  console.log(`\n— Native projects (${path.parse(build).name})`);
  await run(tool('expo'), ['prebuild', '--no-install', '--clean'], {
    env: { ...OFFLINE_EXPO, APP_BUILD: build },
    quiet: true,
  });
  const projects = await readProjects(build);
  const faults = [...buildChecks, ...permissionChecks, ...fontChecks].flatMap((check) => [
    ...check(projects),
  ]);
  if (faults.length > 0) stop(faults.join('\n'));
}

// The build that was asked for comes last, so that its projects are the ones that stay.
generate(writeDummyBuild(path.join(root, 'dist/dummy-keys'))).then(() => generate(buildFile()));
