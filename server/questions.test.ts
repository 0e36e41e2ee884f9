/** @jest-environment node */
import { testPlatform } from './testClient';
import type { Question } from './world/records';

const client = testPlatform();
type Caller = Awaited<ReturnType<typeof client.signIn>>;
let anna: Caller;
let priya: Caller;
beforeEach(async () => {
  anna = await client.signIn('anna@example.com');
  priya = await client.signIn('priya@example.com');
});

const SESSION = 770004;
const QNA = `/api/v2/qna/events/77/sessions/${SESSION}`;
/**
 * The fixed id stands for one that the app makes itself, so asking twice is a repeated send. The
 * spread comes last, so that a test can replace the text or add fields.
 */
const ask = (who: Caller, question: object) =>
  who.call(`POST ${QNA}/questions`, { id: 'made-by-the-app', text: 'Why?', ...question });
const posted = async (who: Caller): Promise<Question[]> =>
  (await who.call(`GET ${QNA}/questions?sort=created`)).body;

// The id decides what is a repeat. The same person gets the first question back with its old text,
// while another person using that id gets a conflict. Until it is approved, others can neither see
// the question nor vote for it.
test('a question waits for the moderator, and sent twice it is one', async () => {
  expect((await ask(anna, {})).body.status).toBe('waiting');
  expect((await ask(anna, { text: 'Why again?' })).body.text).toBe('Why?');
  expect((await ask(priya, {})).status).toBe(409);
  expect(await posted(priya)).toEqual([]);
  expect((await priya.call(`PUT ${QNA}/questions/made-by-the-app/vote`)).status).toBe(404);

  await client.lever('POST /_test/questions/made-by-the-app/approve');
  expect(await posted(priya)).toMatchObject([{ text: 'Why?', author: { firstName: 'Anna' } }]);
  // Rejecting works after approval too: the question leaves the common list but stays in its
  // author's own.
  await client.lever('POST /_test/questions/made-by-the-app/reject');
  expect(await posted(priya)).toEqual([]);
  expect((await anna.call(`GET ${QNA}/questions/mine`)).body).toMatchObject([
    { status: 'rejected' },
  ]);
});

test('nobody learns who asked without their name', async () => {
  await ask(anna, { anonymous: true });
  await client.lever('POST /_test/questions/made-by-the-app/approve');
  const { body: me } = await anna.call('GET /api/v2/userProfile');
  // Three ways for Priya to get an answer about the question: the list, her vote, and the refusal
  // when she sends the same id.
  const answers = [
    await priya.call(`GET ${QNA}/questions`),
    await priya.call(`PUT ${QNA}/questions/made-by-the-app/vote`),
    await ask(priya, {}),
  ];
  const told = JSON.stringify(answers.map(({ body }) => body));
  // Without this check, empty answers would pass the loop below.
  expect(told).toContain('Why?');
  for (const secret of [me.firstName, me.lastName, me.photoUrl, me.company, String(me.id)]) {
    expect(told).not.toContain(secret);
  }
});

test('a person has one vote, and can take it back', async () => {
  const question = { sessionId: SESSION, from: 'anna@example.com', text: 'Why?' };
  const { id } = (await client.lever('POST /_test/questions', question)).body;
  const vote = async (who: Caller, method: 'PUT' | 'DELETE') =>
    (await who.call(`${method} ${QNA}/questions/${id}/vote`)).body;

  await vote(anna, 'PUT');
  await vote(priya, 'PUT');
  // Priya's second PUT must not count again: one vote from each of the two makes 2, and her DELETE
  // leaves Anna's 1.
  expect(await vote(priya, 'PUT')).toMatchObject({ voteCount: 2, isVotedByMe: true });
  expect(await vote(priya, 'DELETE')).toMatchObject({ voteCount: 1, isVotedByMe: false });
});

test('only who takes part in a session reads and asks there', async () => {
  const lookAt = async (who: Caller, path = QNA) => (await who.call(`GET ${path}`)).status;
  const [elsewhere, stranger] = [
    await client.signIn('anna@example.com', 12),
    await client.signIn('nobody@example.com'),
  ];
  expect(await lookAt(anna)).toBe(200);
  expect(await lookAt(elsewhere)).toBe(403);
  expect(await lookAt(stranger)).toBe(403);
  // The session exists, but not under event 78, so the answer is 404 and not 403.
  expect(await lookAt(anna, QNA.replace('events/77', 'events/78'))).toBe(404);

  // Once the session asks for registration, being at the event is no longer enough for Anna.
  await client.lever(`PATCH /_test/sessions/${SESSION}`, { registration: true });
  expect(await lookAt(anna)).toBe(403);
  // Registration is switched off again in the same change, so that the 404 can only come from the
  // closed questions.
  const off = { registration: false, qna: { enable: false } };
  await client.lever(`PATCH /_test/sessions/${SESSION}`, off);
  expect(await lookAt(anna)).toBe(404);
});
