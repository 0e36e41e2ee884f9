/*
 * Reads a link from the page's own address once, when the module loads, and opens other addresses
 * according to their scheme. Once the link is handled its query leaves the address bar, but
 * getInitialLink goes on giving the value read at the start.
 */
import { openInTab } from '@/platform/openInTab';
import type { Links } from './types';

const LINK_KEYS = [
  'type',
  'email',
  'eventGroupId',
  'eventId',
  'ticketId',
  'token',
  'verificationType',
  'id',
];

/** Every page has an address. It is a link only when its query says so. */
function readLaunchLink() {
  const { search } = window.location;
  const query = new URLSearchParams(search);
  return LINK_KEYS.some((key) => query.has(key)) ? `tarvolo://${search}` : null;
}

const launchLink = readLaunchLink();

const IN_NEW_TAB = ['http:', 'https:'];
const BY_THE_BROWSER = ['mailto:', 'tel:', 'sms:'];

/**
 * The colon is part of the result, as in the lists above: "tel:123" gives "tel:". A text that is
 * no absolute address throws, so canOpen and open reject.
 */
const schemeOf = (address: string) => new URL(address).protocol;

export const links: Links = {
  getInitialLink: async () => launchLink,
  launchLinkHandled() {
    if (!launchLink) return;
    const { pathname, hash } = window.location;
    // Replaces the entry without loading the page, and keeps its state and hash. With the query
    // gone, a reload finds no link.
    window.history.replaceState(window.history.state, '', pathname + hash);
  },
  onLink: () => () => {}, // a link opens a page of its own
  canOpen: async (address) => [...IN_NEW_TAB, ...BY_THE_BROWSER].includes(schemeOf(address)),
  async open(address) {
    const scheme = schemeOf(address);
    if (IN_NEW_TAB.includes(scheme)) openInTab(address);
    else if (BY_THE_BROWSER.includes(scheme)) window.location.href = address;
    else throw new Error(`A browser doesn't open ${scheme}`);
  },
};
