import { handleLaterLink } from '@/app/startup/appLinks';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { IS_IOS } from '@/foundation/constants';
import type { RootNavigation } from '@/foundation/navigation/types';
import { asyncStorageSafeGet, asyncStorageSafeSet } from '@/foundation/storage/safeStorage';
import { readCopiedAddress } from '@/platform/clipboard';
import { bytesToHex, sha256, utf8ToBytes } from '@/platform/cryptography';

/** Plain item: hashes of the links that were followed, since a link may sign its owner in. */
const FOLLOWED = 'followedCopiedLinks';

const SHORT_LINK = new RegExp(
  `https?://([\\w-]+\\.)+${AppConfig.shortLinksDomain.replaceAll('.', '\\.')}(?![\\w.-])\\S*`,
);

/**
 * A short link can wait on the clipboard, copied by the page that led to the store. What else the
 * person has copied goes to nobody. The link stays there, and is followed once.
 */
export async function followCopiedLink(navigation: RootNavigation) {
  if (!IS_IOS) return;
  const [link] = (await readCopiedAddress()).match(SHORT_LINK) ?? [];
  if (!link) return;
  const hash = bytesToHex(sha256(utf8ToBytes(link)));
  const followed = [(await asyncStorageSafeGet(FOLLOWED)) ?? []].flat();
  if (followed.includes(hash) || !(await handleLaterLink(link, navigation))) return;
  await asyncStorageSafeSet(FOLLOWED, [...followed, hash]);
}
