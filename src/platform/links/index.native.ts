import { Linking } from 'react-native';
import type { Links } from './types';

export const links: Links = {
  getInitialLink: () => Linking.getInitialURL(),
  launchLinkHandled: () => {}, // the next start brings its own
  onLink(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  canOpen: (address) => Linking.canOpenURL(address),
  open: async (address) => void (await Linking.openURL(address)),
};
