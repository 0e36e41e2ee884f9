/*
 * Checks against a local test platform how votes are queued, taken back and confirmed. Questions
 * are put on the server directly, so the store holds one only after a vote has brought it. Rules
 * on the platform delay, refuse or lose the answers, and the tests compare the store with what the
 * server counts.
 */
import { localPlatform } from 'tests/localPlatform';
import { signedIn } from 'tests/signedIn';
import { storeWith } from 'tests/storeWith';
import { vote } from '@/qnaModule/services/questions';

const platform = localPlatform();
signedIn(platform);

const SESSION = 770004;
const session = { eventId: 77, sessionId: SESSION, moderated: true, allowAnonymous: true };

async function ask(text: string): Promise<string> {
  const from = 'priya@example.com';
  return (await platform.lever('POST /_test/questions', { sessionId: SESSION, from, text })).body
    .id;
}
/** What the server has. */
async function votes(): Promise<Record<string, number>> {
  const { body } = await platform.lever(`GET /_test/questions?sessionId=${SESSION}`);
  return Object.fromEntries(
    body.map(({ text, voteCount }: { text: string; voteCount: number }) => [text, voteCount]),
  );
}

// Both presses on the first question share a queue, so the second waits for the delayed one. The
// other question has a queue of its own and is through while the first still waits.
test('a vote that arrives late is taken back all the same, and holds up no other', async () => {
  const store = storeWith({ questions: { session } });
  const [first, second] = [await ask('Why?'), await ask('How?')];
  const late = { method: 'PUT', path: `/questions/${first}/vote`, delayMs: 3000, times: 1 };
  await platform.lever('POST /_test/rules', late);

  // Not awaited, so that the next press comes while this one is under way.
  const given = vote(first, true);
  const takenBack = vote(first, false);
  await vote(second, true);
  expect(await votes()).toEqual({ 'Why?': 0, 'How?': 1 });
  await given;
  // The first vote has its answer by now, but a later press on that question exists, so the answer
  // isn't put into the store.
  expect(store.getState().questions.questions.map(({ id }) => id)).toEqual([second]);
  await takenBack;
  expect(await votes()).toEqual({ 'Why?': 0, 'How?': 1 });
});

// After a failure, vote fetches the questions and looks for the wanted state. A refused vote isn't
// found there and the error is thrown. One whose answer was lost is found and counts as given.
test('a vote fails only when the server does not have it', async () => {
  const store = storeWith({ questions: { session } });
  const id = await ask('When?');
  const path = `/questions/${id}/vote`;
  const isVoted = () => store.getState().questions.questions[0]?.isVotedByMe;

  await platform.lever('POST /_test/rules', { method: 'PUT', path, status: 409, times: 1 });
  await expect(vote(id, true)).rejects.toThrow();
  // Undefined, not false: the store holds no question yet.
  expect(isVoted()).toBeUndefined();
  await platform.lever('POST /_test/rules', { method: 'PUT', path, loseAnswer: true, times: 2 });
  await vote(id, true);
  expect(isVoted()).toBe(true);
});
