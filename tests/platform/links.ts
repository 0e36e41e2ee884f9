import type { Links } from '@/platform/links/types';

const schemes = new Set<string>();

/** What the app opened, oldest first. */
export const openedAddresses: string[] = [];

const canOpen = (address: string) => schemes.has(address.split(':')[0]);

export const links: Links = {
  getInitialLink: async () => null,
  launchLinkHandled: () => {},
  onLink: () => () => {},
  canOpen: async (address) => canOpen(address),
  open: async (address) => {
    if (!canOpen(address)) throw new Error('Nothing here opens that');
    openedAddresses.push(address);
  },
};

/** Forgets what was opened; apart from web pages and mail, the device opens these schemes only. */
export function installAppsFor(...appSchemes: string[]) {
  openedAddresses.length = 0;
  schemes.clear();
  for (const scheme of ['http', 'https', 'mailto', ...appSchemes]) schemes.add(scheme);
}

installAppsFor();
