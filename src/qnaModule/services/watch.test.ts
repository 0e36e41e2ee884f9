/*
 * Checks when the watcher asks the server about waiting questions and how outcomes reach the
 * person, as an event or as a toast. The endpoint is mocked and the clock is faked, so each wait
 * moves on by one pause between two looks. The watcher's count of pages and its untold outcomes
 * belong to the module, so each test has to stop what it starts.
 */
import { toasts } from 'tests/onScreen';
import { storeWith } from 'tests/storeWith';
import { fetchOwnQuestions } from '@/api/endpoints/questions';
import type { Question } from '@/api/records/questions';
import { errors, qna } from '@/foundation/texts';
import { qnaManagerEvents } from '@/qnaModule/actions';
import { startWatching, stopWatching, tellFailure } from '@/qnaModule/services/watch';

// Jest moves this above the imports, so the watcher gets the mocked endpoint too.
jest.mock('@/api/endpoints/questions');
const ask = jest.mocked(fetchOwnQuestions);
const session = { eventId: 77, sessionId: 5, moderated: true, allowAnonymous: true };
/**
 * Only the id and the status matter to the watcher, hence the cast.
 */
const answered = (status: Question['status']) => [{ id: 'mine', status } as Question];
const wait = () => jest.advanceTimersByTimeAsync(5000);

test('asks while a question waits and somebody wants to know, and tells once that it is posted', async () => {
  jest.useFakeTimers();
  const waiting = [{ id: 'mine', sessionId: 5 }];
  const posted = jest.fn();
  const reports = qnaManagerEvents.addListener('SUBMIT_QUESTION_STATE_UPDATE', posted);

  storeWith({ questions: { session } });
  startWatching();
  // Looks go on, but with nothing waiting the server isn't asked.
  await wait();
  expect(ask).not.toHaveBeenCalled();

  storeWith({ questions: { session }, questionDrafts: { waiting } });
  // The first look finds the question still waiting, the second finds it posted.
  ask.mockResolvedValueOnce(answered('waiting')).mockResolvedValue(answered('posted'));
  await wait();
  startWatching(); // a second page, which leaves again
  // The count goes from 2 to 1, so the first page's looks go on.
  stopWatching();
  expect(posted).not.toHaveBeenCalled();
  await wait();
  // One look more: the question has left the waiting list, so it is neither asked about nor told
  // again.
  await wait();
  expect(posted.mock.calls).toEqual([[{ toastType: 'posted' }]]);
  expect(ask).toHaveBeenCalledTimes(2);

  // Something waits again, so only the stop can keep the next look from asking.
  storeWith({ questions: { session }, questionDrafts: { waiting } });
  stopWatching();
  await wait();
  expect(ask).toHaveBeenCalledTimes(2);
  reports.remove();
  jest.useRealTimers();
});

test('a failure waits a moment for its page, but not without a connection', async () => {
  jest.useFakeTimers();
  const told = jest.fn();
  const reports = qnaManagerEvents.addListener('SUBMIT_QUESTION_STATE_UPDATE', told);
  storeWith({ questions: { session } });

  tellFailure(5, new Error('409'));
  // The page comes before the pause is over and takes the failure, so the timer finds nothing left
  // to show.
  startWatching();
  await wait();
  expect(told.mock.calls).toEqual([[{ toastType: 'failed' }]]);
  expect(toasts).toEqual([]);
  stopWatching();

  tellFailure(5, new Error('409'));
  await jest.advanceTimersByTimeAsync(1000);
  expect(toasts).toEqual([]);
  // 6000 ms in all, past the pause of 5000, and no page has come.
  await wait();
  expect(toasts).toEqual([qna.notSent]);
  tellFailure(5, new Error(errors.networkError));
  // For a connection failure the delay is 0, so no time has to pass.
  await jest.advanceTimersByTimeAsync(0);
  expect(toasts).toEqual([qna.notSent, qna.notSent]);
  reports.remove();
  jest.useRealTimers();
});
