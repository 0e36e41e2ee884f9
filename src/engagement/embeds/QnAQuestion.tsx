import type { ComponentProps } from 'react';
import { AuthoredPlaceholder } from '@/components/cards/AuthoredPlaceholder';
import { NoQuestions } from '@/engagement/components/qna/NoQuestions';
import { QuestionCard } from '@/engagement/components/qna/QuestionCard';
import type { QnaQuestionRecord } from '@/qnaModule/types';

const EMPTY: QnaQuestionRecord = { id: '', created: '' };

type Props = Partial<ComponentProps<typeof QuestionCard>> & {
  /** One is about to come. */
  placeholder?: boolean;
  /** There are none. */
  noQuestions?: boolean;
};

/** A question to the stage, or what stands in its place. */
export function QnAQuestion({ question = EMPTY, placeholder, noQuestions, ...card }: Props) {
  if (placeholder) return <AuthoredPlaceholder style={card.style} />;
  if (noQuestions) return <NoQuestions style={card.style} />;
  return <QuestionCard question={question} {...card} />;
}
