import { count, flag, maybe, maybeText, recognised } from '@/api/answers';
import * as v from '@/api/valibot';

export const ForceUpdateInfo = recognised(
  v.object({
    /** An app with a lower number has to be updated. */
    appVersion: count,
    /** Logins older than this are void. */
    releaseDate: maybe(v.union([v.string(), v.number()])),
    appLevelLoginTicketIdEnabled: flag,
    title: maybeText,
    text: maybeText,
  }),
);
export type ForceUpdateInfo = v.InferOutput<typeof ForceUpdateInfo>;
