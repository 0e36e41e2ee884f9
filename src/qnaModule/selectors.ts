import { createSelector, weakMapMemoize } from '@reduxjs/toolkit';
import type { Question } from '@/api/records/questions';
import type { RootState } from '@/foundation/store/types';
import { qna } from '@/foundation/texts';
import { getDateIndicator } from '@/foundation/time/messageTimes';
import type { ListedQuestion } from '@/qnaModule/slices/questions';
import type { QnaQuestionRecord } from '@/qnaModule/types';

export type QuestionOrder = 'votes' | 'time';

/** A question as the app gets it. The same record for as long as nothing has changed. */
export const toQuestionRecord = weakMapMemoize((question: Question): QnaQuestionRecord => {
  const { id, text, created, voteCount, isVotedByMe, anonymous, author } = question;
  const { photoUrl: photoURL, ...names } = author ?? {};
  return {
    ...{ id, text, isVotedByMe, anonymous, photoURL, ...names },
    /** Of the day on which it is read. */
    get created() {
      return created ? getDateIndicator(created) : '';
    },
    voteCount: String(voteCount),
  };
});

/** What the person learns of their own question while nobody else sees it. */
export const notes: Record<Question['status'], string | undefined> = {
  posted: undefined,
  waiting: qna.waiting,
  rejected: qna.rejected,
};

const standingOf = ({ standing, voteCount }: ListedQuestion) => standing ?? voteCount;

/** The person's own that nobody else sees stand first. */
export const getListedQuestions = createSelector(
  [(state: RootState) => state.questions.questions, (_: RootState, order: QuestionOrder) => order],
  (questions, order) => {
    const isPosted = ({ status }: Question) => status === 'posted';
    const posted = questions.filter(isPosted);
    if (order === 'votes') posted.sort((one, other) => standingOf(other) - standingOf(one));
    return [...questions.filter((question) => !isPosted(question)), ...posted];
  },
);
