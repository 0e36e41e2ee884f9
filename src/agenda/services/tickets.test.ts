/*
 * Runs the ticket services on a store from `storeWith` with `ajaxRequest` mocked. The tests follow
 * which tickets stay selected and which seats they have when tickets change, requests fail, or
 * answers come in another order than the questions. Many mocks act as a small server: they change
 * their state when called and may then hold the answer back or throw it away.
 */
import { waitFor } from '@testing-library/react-native';
import { aTicket } from 'tests/records';
import { storeWith } from 'tests/storeWith';
import {
  getEventTickets,
  getSessionsRegistrationsByTicket,
  selectTicket,
  setOrDeleteSessionRegistration,
} from '@/agenda/services/tickets';
import { ajaxRequest } from '@/api/requests';
import { agenda, errors } from '@/foundation/texts';
import { setToastRef } from '@/foundation/toast';

jest.mock('@/api/requests', () => ({ ajaxRequest: jest.fn() }));

const ids = (...list: number[]) => list.map((id) => aTicket({ id }));

/**
 * Session ids by ticket id.
 */
type Seats = Record<string, number[]>;

// With tickets 1 and 2 replaced by 2 and 3, a selected ticket that is still there stays, with its
// seats. If none is left, as in the first and last row, all new tickets are selected.
test.each<{ selected: number[]; seats: Seats; stay: number[]; seatsLeft?: Seats }>([
  { selected: [], seats: {}, stay: [2, 3] },
  { selected: [1, 2], seats: { 1: [77], 2: [78] }, stay: [2], seatsLeft: { 2: [78] } },
  { selected: [1], seats: { 1: [77] }, stay: [2, 3] },
])('of $selected, $stay stay selected once the tickets are 2 and 3', async (row) => {
  jest.mocked(ajaxRequest).mockResolvedValue({ status: 200, data: ids(2, 3) } as never);
  const store = storeWith({
    eventData: { event: { id: 7, name: 'Longwave' } },
    tickets: {
      tickets: ids(1, 2),
      selectedTicketsIds: row.selected,
      ticketsSessionsRegistrations: row.seats,
    },
  });
  await store.dispatch(getEventTickets(7));
  expect(store.getState().tickets).toMatchObject({
    loading: false,
    tickets: ids(2, 3),
    selectedTicketsIds: row.stay,
  });
  // `getEventTickets` doesn't wait for the seats it asks for, so these are the ones left from
  // before.
  expect(store.getState().tickets.ticketsSessionsRegistrations).toEqual(row.seatsLeft ?? {});
});

test('an event never shows the tickets of the one before', async () => {
  jest.mocked(ajaxRequest).mockResolvedValue({ status: 200, data: ids(9) } as never);
  // Event 8 is open while the tickets of event 7 are asked for. Loading still ends, because
  // `getEventTickets` dispatches its stop action whatever became of the answer.
  const store = storeWith({ eventData: { event: { id: 8, name: 'Small Teams' } } });
  await store.dispatch(getEventTickets(7));
  expect(store.getState().tickets).toMatchObject({ loading: false, tickets: [] });
});

test('a ticket whose seat could not be changed stays selected, unless it just was', async () => {
  jest.mocked(ajaxRequest).mockRejectedValue(new Error('cut off'));
  const store = storeWith({
    eventData: { event: { id: 7, name: 'Longwave' } },
    tickets: { tickets: ids(1, 2, 3), selectedTicketsIds: [1, 2] },
  });
  // Ticket 2 is asked about without `isJustSelected`, so the failure leaves it selected.
  // `selectTicket` sets that flag for ticket 3, of which nothing is known, and so it is
  // deselected.
  const seat = { eventId: 7, ticketId: 2, sessionId: 5, isSessionAdded: false };
  await store.dispatch(setOrDeleteSessionRegistration(seat));
  await store.dispatch(selectTicket(3));
  expect(store.getState().tickets.selectedTicketsIds).toEqual([1, 2]);
});

test.each([
  { status: 400, data: 'capacity reached', says: agenda.registrationFullMsg },
  { status: 409, data: 'One seat a day', says: errors.generalErrorOnAction },
])('a seat that is refused with "$data" says "$says"', async ({ says, ...response }) => {
  const showMessage = jest.fn();
  setToastRef({ showMessage, show() {}, close() {} });
  jest.mocked(ajaxRequest).mockRejectedValue({ response });
  const store = storeWith({ eventData: { event: { id: 7, name: 'Longwave' } } });
  const seat = { eventId: 7, ticketId: 2, sessionId: 5, isSessionAdded: false };
  await store.dispatch(setOrDeleteSessionRegistration(seat));
  // The questions about seats that follow the refusal are rejected as well, yet just one message
  // may show.
  expect(showMessage.mock.calls.map(([message]) => message)).toEqual([says]);
});

test.each([2, 3])(
  'a seat stays that was saved while the answer for ticket %i was on its way',
  async (late) => {
    const store = storeWith({
      eventData: { event: { id: 7, name: 'Longwave' } },
      tickets: { tickets: ids(2, 3), selectedTicketsIds: [2, 3] },
    });
    let isSaved = false;
    type Call = { method: string; url: string };
    jest.mocked(ajaxRequest).mockImplementation((async ({ method, url }: Call) => {
      if (method === 'put') isSaved = true;
      // Worked out before the wait, so the late ticket answers with what was true when it was
      // asked: no seat, although session 5 may have been saved since. Ticket 3 never gets one.
      const data = isSaved && !url.endsWith('=3') ? [5] : [];
      if (url.endsWith(`=${late}`)) await new Promise((resolve) => setTimeout(resolve, 20));
      return { status: 200, data };
    }) as never);
    const asking = store.dispatch(getSessionsRegistrationsByTicket({ eventId: 7 }));
    // One turn of the event loop lets the questions go out before the seat is saved.
    await new Promise((resolve) => setTimeout(resolve)); // until it is asked
    const seat = { eventId: 7, ticketId: 2, sessionId: 5, isSessionAdded: false };
    await store.dispatch(setOrDeleteSessionRegistration(seat));
    await asking;
    const seats = () => store.getState().tickets.ticketsSessionsRegistrations;
    await waitFor(() => expect(seats()).toEqual({ 2: [5], 3: [] }));
  },
);

test('a ticket has the seats that it got, though answers come late or never', async () => {
  const store = storeWith({
    eventData: { event: { id: 7, name: 'Longwave' } },
    tickets: { tickets: ids(2), selectedTicketsIds: [2] },
  });
  const seats: number[] = [];
  type Call = { method: string; url: string };
  jest.mocked(ajaxRequest).mockImplementation((async ({ method, url }: Call) => {
    if (method === 'put') seats.push(Number(url.match(/sessions\/(\d+)/)?.[1]));
    // A copy, so an answer that is held back keeps the list as it was: the one to session 5 says
    // [5], even if 6 has been added by then.
    const data = [...seats];
    if (method === 'put' && data.length === 1) await new Promise((done) => setTimeout(done, 20));
    // The seat for session 8 is in the list already; only the answer is lost. The question after
    // the failure has to bring it.
    if (method === 'put' && data.length === 3) throw new Error('Network Error');
    return { status: 200, data: url.includes('Settings') ? {} : data };
  }) as never);
  const take = (sessionId: number) =>
    setOrDeleteSessionRegistration({ eventId: 7, ticketId: 2, sessionId, isSessionAdded: false });
  await Promise.all([5, 6, 8].map((sessionId) => store.dispatch(take(sessionId))));
  expect(store.getState().tickets.ticketsSessionsRegistrations).toEqual({ 2: [5, 6, 8] });
});

test('a ticket of which a later call has told stays selected when the first one is lost', async () => {
  const store = storeWith({
    eventData: { event: { id: 7, name: 'Longwave' } },
    tickets: { tickets: ids(2, 3), selectedTicketsIds: [2] },
  });
  // Replaced as soon as the promise below is made, since its executor runs at once. The test then
  // chooses when the first call fails.
  let lose = (_: Error) => {};
  const lost = new Promise((_, reject) => {
    lose = reject;
  });
  jest.mocked(ajaxRequest).mockImplementation((async ({ url }: { url: string }) => ({
    status: 200,
    data: url.includes('Settings') ? { ticketRule: { limited: false } } : [5],
  })) as never);
  jest
    .mocked(ajaxRequest)
    .mockClear()
    .mockReturnValueOnce(lost as never);
  const selecting = store.dispatch(selectTicket(3));
  // The first call must have taken the promise that hangs before the seat is saved, or a request
  // for the seat could get it.
  await waitFor(() => expect(ajaxRequest).toHaveBeenCalled());
  const seat = { eventId: 7, ticketId: 2, sessionId: 5, isSessionAdded: false };
  await store.dispatch(setOrDeleteSessionRegistration(seat));
  const { tickets } = store.getState();
  expect(tickets.ticketsSessionsRegistrations).toEqual({ 2: [5], 3: [5] });
  // The first call fails only now. Its handler finds ticket 3 among the known seats and therefore
  // doesn't deselect it.
  lose(new Error('Network Error'));
  await selecting;
  expect(store.getState().tickets.selectedTicketsIds).toEqual([2, 3]);
});
