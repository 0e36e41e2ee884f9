import { AppConfig } from '@/foundation/configuration/appConfig';

/** The local platform has two names, and so two origins. */
const LOCAL = /^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?(\/|$)/;
const isLocalPlatform = (address: string) => LOCAL.test(AppConfig.baseUrl) && LOCAL.test(address);

/** For pages shown inside the app, which are opened over https. Only a local platform speaks http. */
export function addUrlPrefix(address?: string | null) {
  if (!address) return '';
  if (address.startsWith('https://') || isLocalPlatform(address)) return address;
  return address.startsWith('http://')
    ? address.replace('http://', 'https://')
    : `https://${address}`;
}

/**
 * The web address that a person typed, with or without "https://". Fails on any other scheme:
 * a tap on somebody's profile must not run a script or steer another app.
 */
export function toWebAddress(typed: string) {
  const address = typed.trim();
  if (/^https?:/i.test(address)) return address;
  if (/^[a-z][a-z\d+-]*:/i.test(address)) throw new Error('Not a web address');
  return `https://${address}`;
}
