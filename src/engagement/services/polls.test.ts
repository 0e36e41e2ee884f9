import { localPlatform } from 'tests/localPlatform';
import { toasts } from 'tests/onScreen';
import { signedIn } from 'tests/signedIn';
import { storeWith } from 'tests/storeWith';
import { getEventPolls, setCurrentPoll, submitPoll } from '@/engagement/actions';
import { getPollsSelector } from '@/engagement/selectors';

const platform = localPlatform();
signedIn(platform);

const eventId = 77;

async function openPoll() {
  const store = storeWith({
    eventData: { currentEventId: eventId, event: { id: eventId, name: 'Longwave' } },
  });
  await store.dispatch(getEventPolls({ eventId }));
  const polls = getPollsSelector(store.getState());
  const poll = polls.find(({ pollStatus }) => pollStatus.action === 'vote');
  if (!poll) throw new Error('No poll is open');
  store.dispatch(setCurrentPoll(poll));
  return { store, poll };
}

test('who has voted is not asked again, though the answer was lost', async () => {
  const { store, poll } = await openPoll();
  const loss = { method: 'POST', path: `/api/v2/polls/${poll.id}/vote`, loseAnswer: true };
  await platform.lever('POST /_test/rules', loss);
  const vote = { eventId, pollId: poll.id, votes: [], isFromSession: false };
  expect(await store.dispatch(submitPoll(vote))).toBe(true);
  expect(toasts).toEqual([]);
  expect(store.getState().polls).toMatchObject({
    isSubmitting: false,
    currentPoll: { voted: true },
  });
});

test('who has voted is not asked again, though the polls come late', async () => {
  const { store, poll } = await openPoll();
  const path = '/api/v2/polls/event/:id/polls';
  const body = store.getState().polls.polls;
  await platform.lever('POST /_test/rules', { path, times: 1, delayMs: 100, body });
  await platform.lever('POST /_test/rules', { path, delayMs: 200 });
  const before = store.dispatch(getEventPolls({ eventId }));
  await new Promise((resolve) => setTimeout(resolve, 20)); // until it is asked
  await store.dispatch(submitPoll({ eventId, pollId: poll.id, votes: [], isFromSession: false }));
  const hasVoted = () => store.getState().polls.polls?.find(({ id }) => id === poll.id)?.voted;
  expect(hasVoted()).toBe(true);
  await before;
  expect(hasVoted()).toBe(true);
  await store.dispatch(getEventPolls({ eventId })); // comes after those that the vote has asked for
  expect(hasVoted()).toBe(true);
});
