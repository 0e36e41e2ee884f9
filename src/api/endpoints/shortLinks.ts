/*
 * Posts a short link to the configured service through the client that needs no login, and gives
 * the `path` of the answer once the schema has accepted it.
 */
import { filledText, read } from '@/api/answers';
import { nonAuthenticatedInstance } from '@/api/clients';
import * as v from '@/api/valibot';
import { AppConfig } from '@/foundation/configuration/appConfig';

const Resolved = v.object({ path: filledText });

/** The full link behind a short one. */
export async function resolveShortLink(url: string) {
  const json = 'application/json';
  const answer = await nonAuthenticatedInstance.post(
    `${AppConfig.shortLinksUrl}/api/v1/short_links/resolve`,
    { url },
    { headers: { accept: json, 'content-type': json } },
  );
  return read(Resolved, answer).path;
}
