import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PollVote } from '@/api/records/polls';
import { Spinner } from '@/components/loaders/Spinner';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import {
  getPollResults,
  getPollsAround,
  setCurrentIndex,
  setCurrentPoll,
  submitPoll,
} from '@/engagement/actions';
import { Results } from '@/engagement/components/polls/Results';
import { TanksForVoting } from '@/engagement/components/polls/TanksForVoting';
import { VotingWizard } from '@/engagement/components/polls/VotingWizard';
import { pollStatuses } from '@/engagement/pollStatus';
import { answerTo, votesSelector } from '@/engagement/selectors';
import type { DecoratedPoll } from '@/engagement/types';
import { onError } from '@/foundation/errors/onError';
import { eventIdSelector } from '@/foundation/event/selectors';
import type { OfRoute } from '@/foundation/navigation/types';
import type { AsyncAction } from '@/foundation/store/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors, polls } from '@/foundation/texts';
import { getSponsorsById } from '@/partners/selectors';

/** What the person has answered. What they left out is not sent. */
const getAnswers =
  ({ questions }: DecoratedPoll): AsyncAction<PollVote[]> =>
  (_, getState) => {
    const votes = votesSelector(getState());
    return questions.flatMap((question, index) => answerTo(question, votes[index]) ?? []);
  };

type Props = OfRoute<'SinglePoll'> & { poll: DecoratedPoll };

function OpenPoll({ poll, navigation, route }: Props) {
  const dispatch = useStoreDispatch();
  const [isRefused, setIsRefused] = useState(false);
  const isLoadingResults = useStoreSelector((state) => state.polls.isLoadingResults);
  const results = useStoreSelector((state) => state.polls.results);
  const sponsors = useStoreSelector(getSponsorsById);
  const eventId = useStoreSelector(eventIdSelector);
  const sessionId = useStoreSelector((state) => state.agenda.currentSessionId);
  const isFromSession = route.params?.isFromSession ?? false;
  const isVoting = poll.pollStatus.action === pollStatuses.vote;

  useLayoutEffect(() => {
    navigation.setOptions({ title: isVoting ? poll.name : `${polls.pollResults}: ${poll.name}` });
  }, [navigation, poll.name, isVoting]);

  useEffect(() => {
    if (isVoting) dispatch(getPollsAround({ eventId, isFromSession, sessionId }));
    else dispatch(getPollResults(poll.id, navigation));
  }, [dispatch, navigation, poll.id, isVoting, eventId, isFromSession, sessionId]);

  async function submit() {
    setIsRefused(false);
    try {
      const votes = dispatch(getAnswers(poll));
      const vote = { eventId, pollId: poll.id, votes, isFromSession, sessionId };
      if (!(await dispatch(submitPoll(vote)))) setIsRefused(true);
    } catch (error) {
      onError({ error });
    }
  }

  function completeSubmission(wantsResults: boolean) {
    if (!wantsResults) return navigation.goBack();
    dispatch(setCurrentIndex(0));
    const pollStatus = { ...poll.pollStatus, action: pollStatuses.results };
    dispatch(setCurrentPoll({ ...poll, pollStatus }));
  }

  if (isLoadingResults) {
    return (
      <View style={styles.middle}>
        <Spinner loaderSize={{ width: 40, height: 40 }} />
      </View>
    );
  }
  if (!isVoting) return <Results results={results} questions={poll.questions} />;
  if (poll.voted) {
    return (
      <TanksForVoting
        completeSubmission={completeSubmission}
        canViewResults={poll.showResults}
        sponsor={poll.partnerId ? sponsors[poll.partnerId] : undefined}
      />
    );
  }
  return <VotingWizard poll={poll} submit={submit} isRefused={isRefused} />;
}

/** The poll that was opened last: its questions, or what people answered. */
export function SinglePoll(props: OfRoute<'SinglePoll'>) {
  const poll = useStoreSelector((state) => state.polls.currentPoll);
  return (
    <ErrorBoundaryWithNavigation message={errors.generalError}>
      {poll ? <OpenPoll key={poll.id} {...props} poll={poll} /> : null}
    </ErrorBoundaryWithNavigation>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
