/*
 * Follows one session through repeated server answers to show that a measured picture ratio is
 * carried over by the picture's address.
 */
import { aSession } from 'tests/records';
import { storeWith } from 'tests/storeWith';
import type { Session } from '@/api/records/agenda';

test("a picture's proportions stay with its session until it gets another picture", () => {
  const store = storeWith({});
  const answer = (session: Session) =>
    store.dispatch({
      type: 'GET_AGENDA_SESSIONS_ONLINE',
      payload: { agendaSessions: { sessions: [session] } },
    });
  const held = () => store.getState().agenda.agendaSessions.sessions?.[0];

  answer(aSession({ thumbnailUrl: 'old' }));
  store.dispatch({ type: 'SESSION_PICTURES_MEASURED', payload: { old: 0.5 } });
  const measured = held();
  expect(measured?.pictureRatio).toBe(0.5);
  answer(aSession({ thumbnailUrl: 'old' }));
  // Compares identity, not content: the repeated answer has no ratio of its own, yet the very
  // record held before has to come back.
  expect(held()).toBe(measured);
  answer(aSession({ thumbnailUrl: 'new' }));
  expect(held()?.pictureRatio).toBeUndefined();
});
