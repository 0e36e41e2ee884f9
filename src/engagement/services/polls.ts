import {
  fetchEventPolls,
  fetchPollResults,
  fetchSessionPolls,
  sendVote,
} from '@/api/endpoints/polls';
import type { Poll, PollVote } from '@/api/records/polls';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import { forOpenEvent, outdate } from '@/foundation/event/forOpenEvent';
import type { ScreenNavigation } from '@/foundation/navigation/types';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction, RootState, StoreAction } from '@/foundation/store/types';

/** The poll service knows voters by it. */
const emailOf = (state: RootState) => state.userProfile.userProfileData.primaryEmail ?? '';

type EventPolls = { eventId: number; isRefresh?: boolean };

/** Fetches the polls of an event. When that fails, what was held stays. */
export const getEventPolls =
  ({ eventId, isRefresh = false }: EventPolls): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch({ type: types.GET_POLLS_START, payload: { isRefresh } });
    const ask = async (): Promise<StoreAction> => ({
      type: types.GET_POLLS_ONLINE,
      payload: await fetchEventPolls(eventId, emailOf(getState())),
    });
    await dispatch(forOpenEvent({ name: 'polls', eventId, ask, failed: types.GET_POLLS_OFFLINE }));
  };

type SessionPolls = { eventId: number; sessionId: number };

export const getPollsOnSession =
  ({ eventId, sessionId }: SessionPolls): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: types.GET_POLLS_ON_SESSION_START, payload: sessionId });
    const ask = async (): Promise<StoreAction> => ({
      type: types.GET_POLLS_ON_SESSION_ONLINE,
      payload: { sessionId, polls: await fetchSessionPolls(eventId, sessionId) },
    });
    const repeatWhile = ({ polls }: RootState) => polls.sessionPollsOf === sessionId;
    const question = { name: 'sessionPolls', about: sessionId, eventId, ask, repeatWhile } as const;
    await dispatch(forOpenEvent(question));
  };

type Place = { eventId: number; isFromSession: boolean; sessionId?: number | null };

/** Fetches the polls among which one was opened. They tell whether the person has voted. */
export const getPollsAround =
  ({ eventId, isFromSession, sessionId }: Place): AsyncAction<Promise<unknown>> =>
  (dispatch) =>
    Promise.all([
      dispatch(getEventPolls({ eventId })),
      isFromSession && sessionId && dispatch(getPollsOnSession({ eventId, sessionId })),
    ]);

type Submission = Place & { pollId: Poll['id']; votes: PollVote[] };

/** Tells whether the vote counts. One at a time: a second press changes nothing. */
export const submitPoll =
  ({ pollId, votes, ...place }: Submission): AsyncAction<Promise<true | undefined>> =>
  async (dispatch, getState) => {
    if (getState().polls.isSubmitting) return undefined;
    dispatch({ type: types.SUBMIT_POLL_START });
    try {
      await sendVote({ eventId: place.eventId, pollId, email: emailOf(getState()), votes });
      dispatch({ type: types.SUBMIT_POLL_ONLINE, payload: pollId });
      dispatch(outdate('polls', 'sessionPolls'));
      dispatch(getPollsAround(place));
      return true;
    } catch (error) {
      await dispatch(getPollsAround(place));
      const { polls, sessionPolls } = getState().polls;
      if ([...(polls ?? []), ...sessionPolls].some(({ id, voted }) => voted && id === pollId)) {
        dispatch({ type: types.SUBMIT_POLL_ONLINE, payload: pollId }); // only its answer was lost
        return true;
      }
      onError({
        error,
        errorType: ERROR_TYPES.generalErrorOnAction,
        actionType: types.SUBMIT_POLL_OFFLINE,
        isAwaited: true,
      });
      return undefined;
    }
  };

type Asking = Pick<ScreenNavigation, 'goBack' | 'isFocused'>;

/**
 * Fetches the results of the poll that is open. When that fails and none are held, the screen that
 * asked closes, unless somebody has left it already.
 */
export const getPollResults =
  (pollId: Poll['id'], navigation: Asking): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isOpen = () => getState().polls.currentPoll?.id === pollId;
    dispatch({ type: types.GET_POLL_RESULTS_START });
    try {
      const payload = await fetchPollResults(pollId);
      if (isOpen()) dispatch({ type: types.GET_POLL_RESULTS_ONLINE, payload });
    } catch (error) {
      if (getState().polls.results.length === 0 && navigation.isFocused()) navigation.goBack();
      onError({ error, actionType: isOpen() ? types.GET_POLL_RESULTS_OFFLINE : undefined });
    }
  };
