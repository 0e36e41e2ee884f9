import type { Links } from '@/platform/links/types';

const listeners = new Set<(link: string) => void>();
const schemes = new Set<string>();
let launchLink: string | null = null;

/** What the app opened, oldest first. */
export const openedAddresses: string[] = [];

const canOpen = (address: string) => schemes.has(address.split(':')[0]);

export const links: Links = {
  getInitialLink: async () => launchLink,
  launchLinkHandled: () => {},
  onLink: (listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  canOpen: async (address) => canOpen(address),
  open: async (address) => {
    if (!canOpen(address)) throw new Error('Nothing here opens that');
    openedAddresses.push(address);
  },
};

/** The link that starts the app, before anybody asks for it. */
export const startWithLink = (link: string | null) => {
  launchLink = link;
};

/** Taps on a link while the app runs. */
export function followLink(link: string) {
  for (const listener of listeners) listener(link);
}

/** Forgets what was opened; apart from web pages and mail, the device opens these schemes only. */
export function installAppsFor(...appSchemes: string[]) {
  openedAddresses.length = 0;
  schemes.clear();
  for (const scheme of ['http', 'https', 'mailto', ...appSchemes]) schemes.add(scheme);
}

installAppsFor();
