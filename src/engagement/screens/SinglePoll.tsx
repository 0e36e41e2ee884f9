import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/components/loaders/Spinner';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import { getPollResults, setCurrentIndex, submitPoll } from '@/engagement/actions';
import { Results } from '@/engagement/components/polls/Results';
import { TanksForVoting } from '@/engagement/components/polls/TanksForVoting';
import { VotingWizard } from '@/engagement/components/polls/VotingWizard';
import { answerTo, votesSelector } from '@/engagement/selectors';
import type { DecoratedPoll } from '@/engagement/types';
import { onError } from '@/foundation/errors/onError';
import { eventIdSelector } from '@/foundation/event/selectors';
import type { OfRoute } from '@/foundation/navigation/types';
import { pollStatuses } from '@/foundation/polls/pollStatus';
import type { AsyncAction } from '@/foundation/store/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors, polls } from '@/foundation/texts';
import { getSponsorsById } from '@/partners/selectors';

/** Sends what the person has answered. What they left out is not sent. */
const submitAnswers =
  (poll: DecoratedPoll, isFromSession: boolean): AsyncAction<Promise<true | undefined>> =>
  (dispatch, getState) => {
    const state = getState();
    return dispatch(
      submitPoll({
        eventId: eventIdSelector(state),
        pollId: poll.id,
        votes: poll.questions.flatMap(
          (question, index) => answerTo(question, votesSelector(state)[index]) ?? [],
        ),
        isFromSession,
        sessionId: state.agenda.currentSessionId,
      }),
    );
  };

type Props = OfRoute<'SinglePoll'> & { poll: DecoratedPoll };

function OpenPoll({ poll, navigation, route }: Props) {
  const dispatch = useStoreDispatch();
  const [mode, setMode] = useState(poll.pollStatus.action);
  const [hasVoted, setHasVoted] = useState(false);
  const [isRefused, setIsRefused] = useState(false);
  const isLoadingResults = useStoreSelector((state) => state.polls.isLoadingResults);
  const results = useStoreSelector((state) => state.polls.results);
  const sponsors = useStoreSelector(getSponsorsById);
  const isVoting = mode === pollStatuses.vote;

  useLayoutEffect(() => {
    navigation.setOptions({ title: isVoting ? poll.name : `${polls.pollResults}: ${poll.name}` });
  }, [navigation, poll.name, isVoting]);

  useEffect(() => {
    if (!isVoting) dispatch(getPollResults(poll.id, navigation));
  }, [dispatch, navigation, poll.id, isVoting]);

  async function submit() {
    setIsRefused(false);
    try {
      const isFromSession = route.params?.isFromSession ?? false;
      const counts = await dispatch(submitAnswers(poll, isFromSession));
      if (counts) setHasVoted(true);
      else setIsRefused(true);
    } catch (error) {
      onError({ error });
    }
  }

  function completeSubmission(wantsResults: boolean) {
    if (!wantsResults) return navigation.goBack();
    setHasVoted(false);
    dispatch(setCurrentIndex(0));
    setMode(pollStatuses.results);
  }

  if (isLoadingResults) {
    return (
      <View style={styles.middle}>
        <Spinner loaderSize={{ width: 40, height: 40 }} />
      </View>
    );
  }
  if (hasVoted) {
    return (
      <TanksForVoting
        completeSubmission={completeSubmission}
        canViewResults={poll.showResults}
        sponsor={poll.partnerId ? sponsors[poll.partnerId] : undefined}
      />
    );
  }
  return isVoting ? (
    <VotingWizard poll={poll} submit={submit} isRefused={isRefused} />
  ) : (
    <Results results={results} questions={poll.questions} />
  );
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
