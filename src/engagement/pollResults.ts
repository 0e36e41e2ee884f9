import type { PollQuestion, PollQuestionResult } from '@/api/records/polls';

export type QuestionWithResult = PollQuestionResult & Partial<PollQuestion>;

/** In the order of the results. */
export const withQuestions = (
  results: PollQuestionResult[],
  questions: PollQuestion[],
): QuestionWithResult[] =>
  results.map((result) => ({ ...result, ...questions.find(({ id }) => id === result.id) }));

/** "25%", with two decimals at most, or how many: from a thousand on as "1.2k". */
export function shareLabel(
  { resultType, resultsPercentage, results }: PollQuestionResult,
  id: string | number,
) {
  if (resultType === 'PERCENT') return `${Math.round((resultsPercentage?.[id] ?? 0) * 100) / 100}%`;
  const count = results[id] ?? 0;
  return count > 1000 ? `${Math.round(count / 100) / 10}k` : String(count);
}

/** How many answers a question shows among the others, and how many more it has. */
export function shorten({ entryType, textResults, choices = [] }: QuestionWithResult) {
  const [shown, all] = entryType === 'TEXT' ? [1, textResults.length] : [4, choices.length];
  return { shown, more: Math.max(all - shown, 0) };
}
