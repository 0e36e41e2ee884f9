import { AppConfig } from '@/foundation/configuration/appConfig';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';
import { bytesToHex, hmac, sha256, utf8ToBytes } from '@/platform/cryptography';
import { device } from '@/platform/device';

/**
 * Tells installations apart, one organiser's app from another on the same device, and in a browser
 * also the people who sign in there.
 */
export function getAppDeviceId(email?: string) {
  const id = device.getUniqueId(email?.toLowerCase());
  return WhiteLabelConfig.isWL ? `${WhiteLabelConfig.WLConfigId}_${id}` : id;
}

/** Who is signed in now, if anybody. In a browser, the last person's address alone opens nothing then. */
export const claimDeviceFor = (email?: string) => device.belongsTo(email?.toLowerCase());

/**
 * How logs, crash reports, analytics and support know this installation. With the id itself, whoever
 * reads them could sign in as its owner.
 */
export const getHashedDeviceId = () => bytesToHex(sha256(utf8ToBytes(getAppDeviceId())));

/** The secret that goes with an e-mail address when a device registers. The server knows it so. */
export const getSaltedPassword = (text: string) =>
  bytesToHex(hmac(sha256, utf8ToBytes(AppConfig.saltKey), utf8ToBytes(text)));
