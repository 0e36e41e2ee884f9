import { validateString } from '@/foundation/utilities/validateString';

type Sites = { web?: string | null; blog?: string | null };

/** Somebody's web address as it is shown: without "https://". */
export function extractWebsite({ web, blog }: Sites) {
  const address = web || blog;
  return validateString(address) ? address.replace(/.*\/\//s, '') : null;
}
