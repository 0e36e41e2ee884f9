import { Linking } from 'react-native';
import { takeRestart } from '@/platform/restart/index.native';
import type { Links } from './types';

/** The system names the same link again after a restart, such as the one that ends a logout. */
const readLaunchLink = async () => ((await takeRestart()) ? null : Linking.getInitialURL());

let launchLink: Promise<string | null> | undefined;

export const links: Links = {
  getInitialLink() {
    launchLink ??= readLaunchLink();
    return launchLink;
  },
  launchLinkHandled: () => {}, // the next start brings its own
  onLink(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  canOpen: (address) => Linking.canOpenURL(address),
  open: async (address) => void (await Linking.openURL(address)),
};
