import { useLayoutEffect } from 'react';
import { ScrollView } from 'react-native';
import { QuestionResult } from '@/engagement/components/polls/QuestionResult';
import { withQuestions } from '@/engagement/pollResults';
import type { OfRoute } from '@/foundation/navigation/types';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { polls } from '@/foundation/texts';
import { useTheme } from '@/foundation/theme/useTheme';
import { SystemButtons } from '@/platform/systemButtons';

/** All answers to one question of the poll that is open. */
export function PollResult({ navigation, route }: OfRoute<'PollResult'>) {
  const { index } = route.params;
  const poll = useStoreSelector((state) => state.polls.currentPoll);
  const results = useStoreSelector((state) => state.polls.results);
  const question = poll && withQuestions(results, poll.questions)[index];

  useLayoutEffect(() => {
    navigation.setOptions({ title: `${polls.pollResults}: ${poll?.name ?? ''}` });
  }, [navigation, poll?.name]);

  return (
    <ScrollView style={{ backgroundColor: useTheme().colors.backgroundSkinColor }}>
      {question ? <QuestionResult index={index} questionWithResult={question} isFull /> : null}
      <SystemButtons />
    </ScrollView>
  );
}
