import { AppConfig } from '@/foundation/configuration/appConfig';
import { onError } from '@/foundation/errors/onError';
import { toWebAddress } from '@/foundation/links/webAddress';
import { links } from '@/platform/links';

type BeforeOpening = (() => void) | null | undefined;

/** Opens the page in the network's own app where that is installed. */
async function openInApp(appLink: string, webLink: string) {
  await links.open((await links.canOpen(appLink)) ? appLink : webLink);
}

/** The name of an account on X, which many write with an "@" or as the address of its page. */
export const xAccount = (handle: string) =>
  handle
    .replace(/^.*?\.com\/\W*/i, '')
    .replace(/[/?#].*/, '')
    .replace(/\W/g, '');

export async function viewTwitterProfilePage(before: BeforeOpening, handle: string) {
  before?.();
  try {
    const name = xAccount(handle);
    await openInApp(`twitter://user?screen_name=${name}`, `${AppConfig.xProfiles}/${name}`);
  } catch (error) {
    onError({ error });
  }
}

export async function viewLinkedinUserProfile(before: BeforeOpening, address: string) {
  before?.();
  try {
    const webLink = toWebAddress(address);
    const path = address.slice(address.indexOf('com') + 'com/'.length);
    await openInApp(`linkedin://${path.split('/').slice(0, 2).join('/')}`, webLink);
  } catch (error) {
    onError({ error });
  }
}

export async function viewFacebookUserProfile(before: BeforeOpening, address: string) {
  before?.();
  try {
    await links.open(toWebAddress(address));
  } catch (error) {
    onError({ error });
  }
}
