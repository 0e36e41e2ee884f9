/*
 * Joins the results with their questions and lists them, one QuestionResult for each. The position
 * in the joined list becomes the question's number, and its id the key.
 */
import { useMemo } from 'react';
import { FlatList } from 'react-native';
import type { PollQuestion, PollQuestionResult } from '@/api/records/polls';
import { QuestionResult } from '@/engagement/components/polls/QuestionResult';
import { withQuestions } from '@/engagement/pollResults';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = { results: PollQuestionResult[]; questions: PollQuestion[] };

/** What people answered, question by question. */
export function Results({ results, questions }: Props) {
  const { backgroundSkinColor, backgroundCardsColor } = useTheme().colors;
  // Joined again only when one of the arrays is a new one.
  const all = useMemo(() => withQuestions(results, questions), [results, questions]);
  // A single question gets the colour of its own block behind it, so the page looks like one
  // piece. Otherwise the cards' colour shows between the blocks.
  return (
    <FlatList
      data={all}
      renderItem={({ item, index }) => <QuestionResult index={index} questionWithResult={item} />}
      keyExtractor={({ id }) => String(id)}
      showsVerticalScrollIndicator={false}
      overScrollMode="never"
      style={{ backgroundColor: all.length === 1 ? backgroundSkinColor : backgroundCardsColor }}
    />
  );
}
