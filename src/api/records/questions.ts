import { count, filledText, flag, maybe, maybeTime, text } from '@/api/answers';
import * as v from '@/api/valibot';

/** What may be asked in a session, and how. */
export const QuestionRules = v.object({
  /** Somebody reads a question before the others see it. */
  moderated: flag,
  allowAnonymous: flag,
});

export const Question = v.object({
  id: filledText,
  text,
  created: maybeTime,
  status: v.fallback(v.picklist(['waiting', 'posted', 'rejected']), 'posted'),
  voteCount: count,
  isVotedByMe: flag,
  anonymous: flag,
  author: maybe(
    v.object({ firstName: text, lastName: text, title: text, company: text, photoUrl: text }),
  ),
});
export type Question = v.InferOutput<typeof Question>;
