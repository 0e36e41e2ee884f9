import { waitFor } from '@testing-library/react-native';
import { aSession } from 'tests/records';
import { storeWith } from 'tests/storeWith';
import { getCurrentSession } from '@/agenda/selectors';
import {
  getEventMarkers,
  getTotalEntityMarkers,
  setOrDeleteEventMarkers,
} from '@/agenda/services/markers';
import { getSpeakerLikes } from '@/agenda/speakerSelectors';
import { ajaxRequest } from '@/api/requests';
import { setToastRef } from '@/foundation/toast';

jest.mock('@/api/requests', () => ({ ajaxRequest: jest.fn() }));

const refusal = { 'error-code': 4003, message: 'This session is for speakers only' };
const favourite = { eventId: 12, markerType: 'addToCal', entity: 'sessions', entityId: 3 };

test.each([
  { answer: { status: 200 }, isFavourite: true, says: [] },
  { answer: { status: 204 }, isFavourite: false, says: ['Ummmm.... just try again'] },
  {
    failure: { response: { status: 400, data: { error: refusal } } },
    isFavourite: false,
    says: [refusal.message],
  },
])('a heart shows at once, and after $answer$failure it is $isFavourite', async (row) => {
  const showMessage = jest.fn();
  setToastRef({ showMessage, show: jest.fn(), close: jest.fn() });
  if (row.failure) jest.mocked(ajaxRequest).mockRejectedValue(row.failure);
  else jest.mocked(ajaxRequest).mockResolvedValue(row.answer as never);
  const store = storeWith({
    eventData: { currentEventId: 12 },
    agenda: { agendaSessions: { sessions: [aSession({ id: 3 })] }, currentSessionId: 3 },
  });
  const isFavourite = () => getCurrentSession(store.getState())?.isAddedToSchedule;

  const saving = store.dispatch(setOrDeleteEventMarkers({ ...favourite, removeMarker: false }));
  expect(isFavourite()).toBe(true);
  await saving;

  expect(isFavourite()).toBe(row.isFavourite);
  expect(showMessage.mock.calls.map(([message]) => message)).toEqual(row.says);
  expect(store.getState().agenda.isAddingToCal).toBe(false);
});

test('a heart that is pressed while the hearts are asked for stays', async () => {
  const store = storeWith({ eventData: { currentEventId: 12 } });
  let answer = (_: unknown) => {};
  jest.mocked(ajaxRequest).mockImplementationOnce(
    () =>
      new Promise((resolve) => {
        answer = resolve;
      }) as never,
  );
  const asking = store.dispatch(getEventMarkers());
  await waitFor(() => expect(ajaxRequest).toHaveBeenCalled());
  jest.mocked(ajaxRequest).mockResolvedValue({ status: 200 } as never);
  await store.dispatch(setOrDeleteEventMarkers({ ...favourite, removeMarker: false }));
  const older = { ...favourite, entityId: 4 };
  await store.dispatch(setOrDeleteEventMarkers({ ...older, removeMarker: true }));
  answer({ status: 200, data: [older, { ...favourite, entityId: 5 }] });
  await asking;
  expect(store.getState().agenda.eventMarkers.map(({ entityId }) => entityId)).toEqual([3, 5]);
});

test('a heart that is being saved when the hearts are asked for stays', async () => {
  const store = storeWith({ eventData: { currentEventId: 12 } });
  let saved = (_: unknown) => {};
  const saving = new Promise((resolve) => {
    saved = resolve;
  });
  jest.mocked(ajaxRequest).mockReturnValueOnce(saving as never);
  const heart = store.dispatch(setOrDeleteEventMarkers({ ...favourite, removeMarker: false }));
  const shown = () => store.getState().agenda.eventMarkers.map(({ entityId }) => entityId);
  for (const data of [[], [favourite]]) {
    jest.mocked(ajaxRequest).mockResolvedValueOnce({ status: 200, data } as never);
    await store.dispatch(getEventMarkers());
    expect(shown()).toEqual([3]);
  }
  saved({ status: 200 });
  await heart;
  expect(shown()).toEqual([3]);
});

test('a speaker keeps their own likes, and the person’s counts until it is refused', async () => {
  const store = storeWith({ eventData: { currentEventId: 12 } });
  const likes = () => getSpeakerLikes(store.getState(), 3);
  const speaker = { eventId: 12, entity: 'speakers', entityId: 3 };
  const others = [
    { ...speaker, entityId: 4 },
    { ...speaker, entity: 'sessions' },
  ];
  for (const [at, liked] of [speaker, ...others].entries()) {
    const answer = { status: 200, data: { count: 10 + at } };
    jest.mocked(ajaxRequest).mockResolvedValueOnce(answer as never);
    await store.dispatch(getTotalEntityMarkers(liked));
  }
  expect(likes()).toBe(10);

  jest.mocked(ajaxRequest).mockRejectedValueOnce(new Error('no answer'));
  const like = { ...speaker, markerType: 'like', removeMarker: false };
  const saving = store.dispatch(setOrDeleteEventMarkers(like));
  expect(likes()).toBe(11);
  await saving;
  expect(likes()).toBe(10);
});
