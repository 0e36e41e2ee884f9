/*
 * Plays downloads with names alone: an address must be in served to succeed, and its name then
 * stays in saved until deleteAll meets its beginning.
 */
import type { Files } from '@/platform/files/types';

/** What is at each address that answers. */
export const served = new Set<string>();
export const saved = new Set<string>();
export const shared: string[] = [];

export const files: Files = {
  async download(address, name) {
    if (!served.has(address)) throw new Error('response has status 404');
    saved.add(name);
    return name;
  },
  deleteAll(beginning) {
    for (const name of saved) if (name.startsWith(beginning)) saved.delete(name);
  },
  share: async (file) => void shared.push(file),
  open: async () => {},
};
