/*
 * Keeps each item in a keychain entry of its own, with the item's name as the service that all
 * three methods look it up by.
 */
import * as Keychain from 'react-native-keychain';
import type { SecureItems } from './types';

export const secureItems: SecureItems = {
  async get(name) {
    const item = await Keychain.getGenericPassword({ service: name });
    // The keychain answers `false` where there is no entry.
    return item ? item.password : undefined;
  },
  async set(name, value) {
    await Keychain.setGenericPassword(name, value, { service: name });
  },
  async remove(name) {
    await Keychain.resetGenericPassword({ service: name });
  },
};
