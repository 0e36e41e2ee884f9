import { anyId, count, flag, id, list, maybe, maybeTime, text } from '@/api/answers';
import * as v from '@/api/valibot';

const PollChoice = v.object({ id: anyId, text });
export type PollChoice = v.InferOutput<typeof PollChoice>;

const PollQuestion = v.object({
  id: anyId,
  text,
  /** "TEXT" is answered in words, any other by one of the choices. */
  entryType: text,
  mandatory: flag,
  choices: list(PollChoice),
});
export type PollQuestion = v.InferOutput<typeof PollQuestion>;

/** Times are milliseconds since the epoch. */
export const Poll = v.object({
  id: anyId,
  name: text,
  /** Whose logo it bears. */
  partnerId: maybe(id),
  /** Only members of the event's community vote. */
  privatePoll: flag,
  /** "manual" for polls that are started by hand. */
  startMethod: text,
  startTimestamp: maybeTime,
  endTimestamp: maybeTime,
  showResults: flag,
  voted: flag,
  questions: list(PollQuestion),
});
export type Poll = v.InferOutput<typeof Poll>;

const byChoice = v.fallback(v.record(v.string(), count), {});

export const PollQuestionResult = v.object({
  /** The question's. */
  id: anyId,
  /** "PERCENT", or how many. */
  resultType: text,
  /** By choice. */
  resultsPercentage: maybe(v.record(v.string(), count)),
  results: byChoice,
  textResults: list(v.string()),
});
export type PollQuestionResult = v.InferOutput<typeof PollQuestionResult>;

/** An answer: one choice, or words. */
export type PollVote = {
  questionId: PollQuestion['id'];
  answerId?: PollChoice['id'];
  text?: string;
};
