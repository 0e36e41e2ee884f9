/*
 * Checks which sessions the home card lists as answers reach the store, and that the list holds
 * still in between. It renders the real component over a prepared store with the clock at ten,
 * then feeds in hearts and sessions one after another. Each step builds on the state left by the
 * one before, so their order matters.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Provider } from 'react-redux';
import { aSession } from 'tests/records';
import { storeWith } from 'tests/storeWith';
import { UpcomingSessionsVesk } from '@/events/home/UpcomingSessionsVesk';
import { forOpenEvent } from '@/foundation/event/forOpenEvent';
import {
  GET_AGENDA_SESSIONS_ONLINE,
  GET_EVENT_MARKERS_ONLINE,
  TOGGLE_EVENT_MARKER_ON_CLIENT,
} from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';
import { eventHome } from '@/foundation/texts';
import { HOUR } from '@/foundation/time/timestamps';

const day = Date.UTC(2026, 2, 5);
/**
 * The hour serves as id, title and start, so a number is enough to name a session: 14 runs from
 * minute 840 to 885.
 */
const sessionAt = (hour: number) =>
  aSession({
    ...{ id: hour, title: `At ${hour}`, startDate: day, endDate: day },
    ...{ startMinute: hour * 60, endMinute: hour * 60 + 45 },
  });
const heartFor = (entityId: number) => ({
  ...{ eventId: 77, entity: 'sessions', markerType: 'addToCal', entityId },
});

afterEach(() => jest.useRealTimers());

test('the own sessions are next once their hearts have come, and only a refresh moves them', async () => {
  // Sets the time to ten o'clock, when the session at 9 is over and the others are still ahead.
  // The two timers left real let the asynchronous steps finish without advancing a clock by hand.
  jest.useFakeTimers({ now: day + 10 * HOUR, doNotFake: ['setTimeout', 'setImmediate'] });
  const agendaSessions = { sessions: [9, 11, 12, 13, 14, 15].map(sessionAt) };
  const store = storeWith({
    eventData: { currentEventId: 77, event: { id: 77, name: 'Longwave', timezone: 'UTC' } },
    agenda: {
      agendaSessions,
      agendaSettings: { locations: [], filters: [], startDate: day, endDate: day },
    },
  });
  render(
    <Provider store={store}>
      <NavigationContainer>
        <UpcomingSessionsVesk parentRef={createRef()} />
      </NavigationContainer>
    </Provider>,
  );
  // Matches the label of a card's press area. The anchor keeps out the heart, whose label starts
  // with another word, and the comma marks the end of the title.
  const isShown = (hour: number) => Boolean(screen.queryByLabelText(new RegExp(`^At ${hour},`)));
  screen.getByText(eventHome.upcomingSessionsToday);

  // Sends an answer through the same action that asks for event data, with ask replaced by a ready
  // result; act waits for the returned promise.
  const hear = (name: 'markers' | 'sessions', answer: StoreAction) =>
    act(() => store.dispatch(forOpenEvent({ name, eventId: 77, ask: async () => answer })));
  const hearHearts = (...ids: number[]) =>
    hear('markers', { type: GET_EVENT_MARKERS_ONLINE, payload: ids.map(heartFor) });
  await hearHearts(14);
  screen.getByText(eventHome.myUpcomingSessionsToday);
  // One own session is enough to replace everybody's, so 15 disappears although it is still ahead.
  expect([14, 15].map(isShown)).toEqual([true, false]);

  const payload = { ...heartFor(15), removeMarker: false };
  // void drops what dispatch returns, so act takes this as a synchronous step.
  act(() => void store.dispatch({ type: TOGGLE_EVENT_MARKER_ON_CLIENT, payload }));
  expect([14, 15].map(isShown)).toEqual([true, false]);
  await hearHearts(14, 15); // as after one that could not be saved
  expect([14, 15].map(isShown)).toEqual([true, false]);

  // Asking for the sessions again makes the earlier hearts older than the agenda, so the hearts
  // that follow count as new and the list is chosen afresh: 13 and 15 come in, 14 goes.
  await hear('sessions', { type: GET_AGENDA_SESSIONS_ONLINE, payload: { agendaSessions } });
  await hearHearts(13, 15);
  expect([13, 14, 15].map(isShown)).toEqual([true, false, true]);
});
