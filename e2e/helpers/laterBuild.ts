import {
  cpSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { after } from 'node:test';

/** In the name of each script of a later build. */
export const LATER = '-0000';

/** The folder of a copy of the built app, for a server that goes on to a later build. */
export function copyApp() {
  const folder = mkdtempSync(path.join(tmpdir(), 'app-'));
  cpSync(process.env.GENERAL_APP ?? '', folder, { recursive: true });
  after(() => rmSync(folder, { recursive: true }));
  return folder;
}

/** Puts a later build in the place of this one, whose scripts are gone. */
export function buildAnew(folder: string) {
  const rename = (text: string) => text.replace(/-(?=[0-9a-f]{32}\.js)/g, LATER);
  const scripts = path.join(folder, '_expo/static/js/web');
  const files = readdirSync(scripts).map((name) => path.join(scripts, name));
  for (const file of [...files, `${folder}/app-files.json`, `${folder}/index.html`]) {
    writeFileSync(file, rename(readFileSync(file, 'utf8')));
    renameSync(file, rename(file));
  }
}
