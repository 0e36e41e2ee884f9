import { addUrlPrefix } from '@/foundation/links/webAddress';
import { links } from '@/platform/links';

const staysInside = (address: string) =>
  address.includes('https://') || address.startsWith('about:') || addUrlPrefix(address) === address;

/**
 * Hands an address to the device. What nothing on the device opens is dropped. Asked beforehand, it
 * would know only of the few schemes that the app declares.
 */
export const openOutside = (address: string) => links.open(address).catch(() => {});

/** Whether a page may lead on to an address inside the app. The device gets the others. */
export function mayLoad(address: string) {
  if (staysInside(address)) return true;
  openOutside(address);
  return false;
}
