import { handleLaterLink } from '@/app/startup/appLinks';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { networkValidator } from '@/foundation/connection/connectivity';
import { IS_IOS } from '@/foundation/constants';
import type { RootNavigation } from '@/foundation/navigation/types';
import { asyncStorageSafeGet, asyncStorageSafeSet } from '@/foundation/storage/safeStorage';
import { readClipboard } from '@/platform/clipboard';
import { bytesToHex, sha256, utf8ToBytes } from '@/platform/cryptography';

/** Plain item: a hash of the link that was followed last, which may sign its owner in. */
const LAST_COPIED = 'lastCopiedLink';

/**
 * A short link can wait on the clipboard, copied by the page that led to the store. What else the
 * person has copied goes to nobody. The link stays there, and is followed once.
 */
export async function followCopiedLink(navigation: RootNavigation) {
  if (!IS_IOS) return;
  const words = (await readClipboard()).split(/\s+/);
  const link = words.find((word) => word.includes(`.${AppConfig.shortLinksDomain}`));
  if (!link || !(await networkValidator())) return;
  const hash = bytesToHex(sha256(utf8ToBytes(link)));
  if ((await asyncStorageSafeGet(LAST_COPIED)) === hash) return;
  await asyncStorageSafeSet(LAST_COPIED, hash);
  await handleLaterLink(link, navigation);
}
