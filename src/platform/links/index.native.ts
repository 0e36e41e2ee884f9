/*
 * Gives the link that started the app and those that arrive while it runs. After a restart by the
 * app itself there is no launch link, or the same one would be followed twice.
 */
import { Linking } from 'react-native';
import { isRestart } from '@/platform/restart/index.native';
import { whenSystemViewIsGone } from '@/platform/systemView';
import type { Links } from './types';

const readLaunchLink = async () => ((await isRestart()) ? null : Linking.getInitialURL());

let launchLink: Promise<string | null> | undefined;

export const links: Links = {
  getInitialLink() {
    // Keeps the promise and not its result, so callers that come before the answer share one read.
    launchLink ??= readLaunchLink();
    return launchLink;
  },
  launchLinkHandled: () => {}, // the next start brings its own
  onLink(listener) {
    const subscription = Linking.addEventListener('url', async ({ url }) => {
      // The listener hears of the link only once no system view is in the way.
      await whenSystemViewIsGone();
      listener(url);
    });
    return () => subscription.remove();
  },
  canOpen: (address) => Linking.canOpenURL(address),
  open: async (address) => void (await Linking.openURL(address)),
};
