/*
 * Checks a question's card through what a person sees and presses: which name, work and votes it
 * shows, and how a vote behaves when it is refused. The native vote calls are replaced by mocks
 * that never answer by themselves, so the test decides when a refusal arrives by calling the
 * failure callback, their second argument.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { storeWith } from 'tests/storeWith';
import { QnAQuestion } from '@/engagement/embeds/QnAQuestion';
import { QnaManagerNativeModule } from '@/qnaModule/actions';
import type { QnaQuestionRecord } from '@/qnaModule/types';

const question: QnaQuestionRecord = { id: 'q1', text: 'Why?', created: '3:04pm', firstName: 'Li' };

/**
 * Each call builds a new record object, which is what makes a rerender count as news from the
 * server in useVote.
 */
const card = (said: Partial<QnaQuestionRecord> = {}) => (
  <Provider store={storeWith()}>
    <QnAQuestion question={{ ...question, ...said }} />
  </Provider>
);
const open = (said?: Partial<QnaQuestionRecord>) => render(card(said));

// A string has to match the whole text, so the bare '3:04pm' for 0 votes proves that no count
// follows it.
test.each<[Partial<QnaQuestionRecord>, string[], string[]]>([
  [{ lastName: 'Wu', title: 'Artist' }, ['Li Wu', 'Artist'], []],
  [{ title: 'Artist', company: 'Ink' }, ['Li', 'Artist @ Ink'], []],
  [{ company: 'Ink', anonymous: true }, ['Anonymous'], ['Li', 'Ink']],
  [{ voteCount: '0' }, ['3:04pm'], []],
  [{ voteCount: '1' }, ['3:04pm • 1 vote'], []],
  [{ voteCount: '2' }, ['3:04pm • 2 votes'], []],
])('%j shows %j, and not %j', (said, shown, hidden) => {
  open(said);
  for (const text of shown) screen.getByText(text);
  for (const text of hidden) expect(screen.queryByText(text)).toBeNull();
});

test('a burst of presses is one vote, which goes back when it is refused', async () => {
  jest.useFakeTimers();
  const upVote = jest.spyOn(QnaManagerNativeModule, 'upVoteQuestion').mockReturnValue();
  const { rerender } = open({ voteCount: '4' });
  const button = screen.getByRole('button', { name: 'Vote: Why?' });
  fireEvent.press(button);
  fireEvent.press(button);
  act(() => jest.advanceTimersByTime(300));

  screen.getByText('3:04pm • 5 votes');
  expect(upVote).toHaveBeenCalledTimes(1);
  const [id, onFailure] = upVote.mock.lastCall ?? [];
  expect(id).toBe('q1');
  // The async act lets the rejected promise reach its catch before the count is read.
  await act(async () => onFailure?.());
  screen.getByText('3:04pm • 4 votes');

  fireEvent.press(button);
  act(() => jest.advanceTimersByTime(300));
  rerender(card({ voteCount: '6' })); // the server's count comes before its refusal
  await act(async () => upVote.mock.lastCall?.[1]());
  screen.getByText('3:04pm • 6 votes');

  const downVote = jest.spyOn(QnaManagerNativeModule, 'downVoteQuestion').mockReturnValue();
  // The first round votes (7), the second takes the vote back (6). Neither has been answered when
  // the refusal of the first comes, so it must not subtract once more.
  for (const vote of [upVote, downVote]) {
    vote.mockClear();
    fireEvent.press(button);
    act(() => jest.advanceTimersByTime(300));
    expect(vote).toHaveBeenCalledTimes(1);
  }
  await act(async () => upVote.mock.lastCall?.[1]()); // it has been taken back already
  screen.getByText('3:04pm • 6 votes');
  jest.useRealTimers();
});
