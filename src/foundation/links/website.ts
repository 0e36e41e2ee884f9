import { validateString } from '@/foundation/utilities/validateString';

type Sites = { web?: string | null; blog?: string | null };

/** Somebody's web address as it is shown: without "https://". */
export function extractWebsite({ web, blog }: Sites) {
  const address = web || blog;
  // Without the ^, a very long address that has no "//" would block the app for seconds.
  return validateString(address) ? address.replace(/^.*\/\//s, '') : null;
}
