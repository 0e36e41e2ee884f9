import { localPlatform } from 'tests/localPlatform';
import { toasts } from 'tests/onScreen';
import { signedIn } from 'tests/signedIn';
import { storeWith } from 'tests/storeWith';
import { getEventPolls, setCurrentPoll, submitPoll } from '@/engagement/actions';
import { getPollsSelector } from '@/engagement/selectors';

const platform = localPlatform();
signedIn(platform);

test('who has voted is not asked again, though the answer was lost', async () => {
  const eventId = 77;
  const store = storeWith({
    eventData: { currentEventId: eventId, event: { id: eventId, name: 'Longwave' } },
  });
  await store.dispatch(getEventPolls({ eventId }));
  const polls = getPollsSelector(store.getState());
  const poll = polls.find(({ pollStatus }) => pollStatus.action === 'vote');
  if (!poll) throw new Error('No poll is open');
  store.dispatch(setCurrentPoll(poll));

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
