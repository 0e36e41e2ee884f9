/*
 * Sends questions through the real action and store to a local test platform and checks which of
 * them the server takes for the same. One draft is refused, sent again, repeated as if its answer
 * had been lost, and then reworded. What the person is told is collected along the way from the
 * module's events.
 */
import { waitFor } from '@testing-library/react-native';
import { localPlatform } from 'tests/localPlatform';
import { signedIn } from 'tests/signedIn';
import { storeWith } from 'tests/storeWith';
import { qnaManagerEvents } from '@/qnaModule/actions';
import { keepQuestionDraft, submitQuestion } from '@/qnaModule/services/ask';
import { startWatching, stopWatching } from '@/qnaModule/services/watch';

const platform = localPlatform();
signedIn(platform);

const session = { eventId: 77, sessionId: 770004, moderated: true, allowAnonymous: true };
const asked = async (): Promise<{ text: string }[]> =>
  (await platform.lever('GET /_test/questions?sessionId=770004')).body;

test('sent again after a failure a question is the same one, with other words another', async () => {
  const store = storeWith({ questions: { session } });
  const told: string[] = [];
  const reports = qnaManagerEvents.addListener('SUBMIT_QUESTION_STATE_UPDATE', ({ toastType }) =>
    told.push(toastType),
  );
  const draft = () => store.getState().questionDrafts.drafts[session.sessionId];
  const send = () => store.dispatch(submitQuestion(session));
  // Goes through the action, which builds a draft without sentAs, so each call starts a new
  // question.
  const write = (text: string) =>
    store.dispatch(keepQuestionDraft(session.sessionId, { text, anonymous: false }));

  write('Why?');
  // Holds for one request only, so the second send gets through.
  const refusal = { method: 'POST', path: '/questions', status: 409, times: 1 };
  await platform.lever('POST /_test/rules', refusal);
  await send();
  expect(draft()).toMatchObject({ text: 'Why?', hasFailed: true });
  // The id was stored before the request went out, so it is there although the request failed.
  const first = draft().sentAs;
  startWatching(); // its page comes only now
  // With nobody watching, the failure was kept as untold. The first look tells it.
  await waitFor(() => expect(told).toEqual(['failed']));
  await send();
  expect(draft()).toBeUndefined();
  expect(store.getState().questionDrafts.waiting).toEqual([{ id: first, sessionId: 770004 }]);

  // As if the answer had been lost.
  store.dispatch({
    type: 'KEEP_QUESTION_DRAFT',
    payload: { sessionId: 770004, draft: { text: 'Why?', anonymous: false, sentAs: first } },
  });
  await send();
  // The reducer drops an entry with the same id before it adds one, so the repeated answer doesn't
  // count twice.
  expect(store.getState().questionDrafts.waiting).toHaveLength(1);
  expect((await asked()).map(({ text }) => text)).toEqual(['Why?']);
  write('Why not?');
  await send();
  expect((await asked()).map(({ text }) => text)).toEqual(['Why?', 'Why not?']);
  // One failure and three successful sends. The repeated one is told as well, though the server
  // still holds a single question for it.
  expect(told).toEqual(['failed', 'sent', 'sent', 'sent']);
  // Ends the repeated look, whose timer would otherwise outlast the test.
  stopWatching();
  reports.remove();
});
