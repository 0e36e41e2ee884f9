import { randomBytes } from 'node:crypto';
import { need } from '../http/answer';
import type { Platform } from '../platform';
import type { Device, World } from '../world/types';

export type Registration = { deviceName: string; email: string; password: string };

const sameAddress = (email: string) => (device: Device) =>
  device.email.toLowerCase() === email.toLowerCase();

/** A device that asks again stays confirmed as long as it brings the same secret. */
export function registerDevice(
  { world, trusted, forgotten }: Platform,
  registration: Registration,
): Device {
  need(registration, 'deviceName', 'email', 'password');
  const { deviceName, email, password } = registration;
  const known = world.devices.find((one) => one.name === deviceName && sameAddress(email)(one));
  const device: Device = known ?? {
    name: deviceName,
    email,
    secret: password,
    confirmed: false,
    pushId: null,
  };
  if (!known) world.devices.push(device);
  device.confirmed =
    trusted.has(email.toLowerCase()) || (device.confirmed && device.secret === password);
  device.secret = password;
  forgotten.delete(email.toLowerCase());
  return device;
}

/** The confirmed device behind a device grant; `username` is its name, a slash and the address. */
export function grantedDevice(platform: Platform, username: string, password: string) {
  const device = platform.world.devices.find(({ name, email }) => `${name}/${email}` === username);
  if (device) return device.confirmed && device.secret === password ? device : undefined;

  const slash = username.lastIndexOf('/');
  const [deviceName, email] = [username.slice(0, slash), username.slice(slash + 1)];
  const isTrusted =
    platform.trusted.has(email.toLowerCase()) && !platform.forgotten.has(email.toLowerCase());
  return isTrusted ? registerDevice(platform, { deviceName, email, password }) : undefined;
}

export function sendConfirmation(world: World, device: Device) {
  const token = `m${randomBytes(12).toString('hex')}`;
  const query = `?type=verifyUserDevice&token=${token}&email=${device.email}`;
  world.mails.push({
    address: device.email,
    device: device.name,
    token,
    created: Date.now(),
    appLink: `tarvolo://${query}`,
    webLink: `${world.address}/${query}`,
  });
}

/** What the link of a confirmation mail does. */
export function confirmByMail(world: World, token: string): boolean {
  const mail = world.mails.find((one) => one.token === token);
  if (!mail) return false;
  const device = world.devices.find(
    ({ name, email }) => name === mail.device && email === mail.address,
  );
  if (device) device.confirmed = true;
  return Boolean(device);
}

export function confirmDevices(world: World, email: string): number {
  const waiting = world.devices.filter((one) => !one.confirmed && sameAddress(email)(one));
  for (const device of waiting) device.confirmed = true;
  return waiting.length;
}

export function forgetDevices({ world, forgotten }: Platform, email: string) {
  const isTheirs = sameAddress(email);
  world.devices = world.devices.filter((device) => !isTheirs(device));
  forgotten.add(email.toLowerCase());
}
