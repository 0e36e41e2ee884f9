import { saveFile, showFile } from '@/platform/handOverFile';
import type { Files } from './types';

/** By their names, which stand for their places. */
const saved = new Map<string, File>();

function find(name: string) {
  const file = saved.get(name);
  if (!file) throw new Error(`No file ${name}`);
  return file;
}

/**
 * What a browser shows without running scripts in it. A file that it opens counts as a page of the
 * app, so any other could read all that the app keeps; each type with a `+xml` is a page, too.
 */
const HARMLESS = /^(application\/pdf|text\/plain|(audio|image|video)\/[\w.-]+)(;|$)/;

const isNamed = (error: unknown, name: string) =>
  error instanceof DOMException && error.name === name;

export const files: Files = {
  async download(address, name) {
    saved.delete(name);
    const answer = await fetch(address, { credentials: 'omit' });
    if (!answer.ok) throw new Error(`The download was answered with ${answer.status}`);
    const content = await answer.blob();
    saved.set(name, new File([content], name, { type: content.type }));
    return name;
  },
  deleteAll(beginning) {
    for (const name of saved.keys()) if (name.startsWith(beginning)) saved.delete(name);
  },
  async share(name) {
    const file = find(name);
    if (!navigator.canShare?.({ files: [file] })) return saveFile(file);
    try {
      await navigator.share({ files: [file] });
    } catch (error) {
      // The press may be too long ago by now.
      if (isNamed(error, 'NotAllowedError')) saveFile(file);
      else if (!isNamed(error, 'AbortError')) throw error;
    }
  },
  async open(name) {
    const file = find(name);
    if (HARMLESS.test(file.type)) showFile(file);
    else saveFile(file);
  },
};
