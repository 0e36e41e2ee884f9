import { useEffect } from 'react';
import { handleInitialDynalink, handleLaterLink } from '@/app/startup/appLinks';
import { followCopiedLink } from '@/app/startup/copiedLink';
import { onError } from '@/foundation/errors/onError';
import type { RootNavigation } from '@/foundation/navigation/types';
import { getStore } from '@/foundation/store/storeHandle';
import { links } from '@/platform/links';

/** Resolves when no flow holds the screen any more. */
const whenScreenIsFree = () =>
  new Promise<void>((resolve) => {
    const store = getStore();
    const isFree = () => !store?.getState().appLoading.showOverAppLoader;
    if (!store || isFree()) return resolve();
    const stop = store.subscribe(() => {
      if (!isFree()) return;
      stop();
      resolve();
    });
  });

/** A reload in the middle follows the link again. */
async function followLaunchLink(navigation: RootNavigation) {
  await handleInitialDynalink(await links.getInitialLink(), navigation);
  await whenScreenIsFree();
  links.launchLinkHandled();
}

/** Leads where the start does, then where a link on the clipboard and later ones do. */
export function useAppLinks(navigation: RootNavigation) {
  useEffect(() => {
    const stop = links.onLink((link) => handleLaterLink(link, navigation));
    followLaunchLink(navigation).catch((error) => onError({ error }));
    followCopiedLink(navigation).catch((error) => onError({ error }));
    return stop;
  }, [navigation]);
}
