import { handleLaterLink } from '@/app/startup/appLinks';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { networkValidator } from '@/foundation/connection/connectivity';
import { IS_IOS } from '@/foundation/constants';
import type { RootNavigation } from '@/foundation/navigation/types';
import { asyncStorageSafeGet, asyncStorageSafeSet } from '@/foundation/storage/safeStorage';
import { readCopiedAddress } from '@/platform/clipboard';
import { bytesToHex, sha256, utf8ToBytes } from '@/platform/cryptography';

/** Plain item: hashes of the links that were followed, since a link may sign its owner in. */
const FOLLOWED = 'followedCopiedLinks';

/**
 * A short link can wait on the clipboard, copied by the page that led to the store. What else the
 * person has copied goes to nobody. The link stays there, and is followed once.
 */
export async function followCopiedLink(navigation: RootNavigation) {
  if (!IS_IOS) return;
  const words = (await readCopiedAddress()).split(/\s+/);
  const link = words.find((word) => word.includes(`.${AppConfig.shortLinksDomain}`));
  if (!link || !(await networkValidator())) return;
  const hash = bytesToHex(sha256(utf8ToBytes(link)));
  const followed = [(await asyncStorageSafeGet(FOLLOWED)) ?? []].flat();
  if (followed.includes(hash)) return;
  await asyncStorageSafeSet(FOLLOWED, [...followed, hash]);
  await handleLaterLink(link, navigation);
}
