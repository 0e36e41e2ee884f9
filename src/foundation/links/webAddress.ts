import { AppConfig } from '@/foundation/configuration/appConfig';

/** For pages shown inside the app, which are opened over https. Only a local platform speaks http. */
export function addUrlPrefix(address?: string | null) {
  if (!address) return '';
  if (address.startsWith('https://') || address.startsWith(`${AppConfig.baseUrl}/`)) return address;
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
