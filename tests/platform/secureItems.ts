/*
 * Keeps items in a Map of its own; a missing name gives undefined, not null.
 */
import type { SecureItems } from '@/platform/secureItems/types';

const items = new Map<string, string>();

export const secureItems: SecureItems = {
  get: async (name) => items.get(name),
  set: async (name, value) => void items.set(name, value),
  remove: async (name) => void items.delete(name),
};
