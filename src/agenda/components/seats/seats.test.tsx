/*
 * Checks what a press on the seat button does, why a ticket is refused and how a session's seats
 * are labelled, with one table of cases for each. The button is rendered with a store, and its
 * effects are read from the toasts, the opened screens and the register callback. The other two
 * are functions whose results are compared directly.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { openedScreens, toasts } from 'tests/onScreen';
import { aSession } from 'tests/records';
import { storeWith } from 'tests/storeWith';
import { RegistrationButton } from '@/agenda/components/seats/RegistrationButton';
import { registrationLabelOf } from '@/agenda/components/seats/SessionRegistrationLabel';
import { refusalOf } from '@/agenda/components/seats/SessionTicketsListItemVesk';
import type { DecoratedSession, SeatTicket } from '@/agenda/types';
import { agenda, errors } from '@/foundation/texts';

// Jest lifts this call above the imports, so the factory can't use them and asks for the
// navigation with requireActual when the hook is called.
jest.mock('@/foundation/navigation/hooks', () => ({
  useAppNavigation: () => jest.requireActual('tests/onScreen').navigation,
}));

/**
 * Names just the effects that a case expects. What is left out has to be absent, so {} stands for
 * a press that does nothing.
 */
type Answer = { toasts?: string[]; opens?: string[]; registers?: boolean };

// The empty string and false are different answers: '' registers, false shows the general failure.
// A full session stays silent unless the person is registered already.
test.each<Partial<DecoratedSession> & { answer: Answer }>([
  { disableType: '', answer: { registers: true } },
  { disableType: 'maxLimitReached', answer: { toasts: [agenda.maxLimitReached] } },
  { disableType: 'overlapping', answer: { toasts: [agenda.overlappingMsg] } },
  { disableType: false, answer: { toasts: [errors.registrationFailed] } },
  // Without a ticket no seat can be had, whatever else stands in the way.
  {
    disableType: 'maxLimitReached',
    hasTickets: false,
    answer: { opens: ['SelectAgendaTickets'] },
  },
  { registrationFull: true, disableType: 'registrationFull', answer: {} },
  { registrationFull: true, isRegistered: true, disableType: '', answer: { registers: true } },
])('a seat button with $disableType answers $answer', async ({ answer, ...said }) => {
  // The case is spread last, so it can override hasTickets.
  const session = { ...aSession(), hasTickets: true, ...said } as DecoratedSession;
  const register = jest.fn();
  render(
    <Provider store={storeWith()}>
      <RegistrationButton session={session} registerForSession={register} />
    </Provider>,
  );
  fireEvent.press(screen.getByRole('button'));
  // Comparing the three effects in one object makes an extra toast or screen fail the case too.
  // waitFor repeats the comparison, as an effect may come after the press has returned.
  await waitFor(() =>
    expect({
      toasts: [...toasts],
      opens: openedScreens(),
      registers: register.mock.calls.length > 0,
    }).toEqual({ toasts: [], opens: [], registers: false, ...answer }),
  );
});

const ticket = (said: Partial<SeatTicket>) => ({ registrable: true, ...said }) as SeatTicket;

// The rows fix which reason wins: registered beats full and overlapping, not registrable beats
// overlapping, and overlapping beats the limit. A full session gives '', a refusal without words,
// which is not the same as undefined for no refusal.
test.each([
  { of: ticket({}), is: undefined },
  { of: ticket({ registered: true, registrationFull: true, overlapping: true }), is: undefined },
  { of: ticket({ registrationFull: true, registrable: false }), is: '' },
  {
    of: ticket({ registrable: false, overlapping: true }),
    is: agenda.registrationTicketNotAllowed,
  },
  {
    of: ticket({ overlapping: true, registrationsMaxLimitReached: true }),
    is: agenda.overlappingMsg,
  },
  { of: ticket({ registrationsMaxLimitReached: true }), is: agenda.maxLimitReached },
])('a ticket with $of is refused with $is', ({ of, is }) => expect(refusalOf(of)).toBe(is));

const seats = { registration: true, registrationFull: false, registrationCapacityEnable: true };

// A limited session needs capacityLimitEnabled to get a label, and its own text 'Few' replaces the
// default. Without registration the label stays empty even when that switch is on.
test.each([
  { session: seats, labels: {}, is: '' },
  { session: seats, labels: { capacityLimitEnabled: true }, is: agenda.limited },
  { session: seats, labels: { capacityLimitEnabled: true, capacityLimit: 'Few' }, is: 'Few' },
  {
    session: { ...seats, registrationFull: true },
    labels: { capacityLimitReachedEnabled: true, capacityLimitReached: 'Custom' },
    is: agenda.full,
  },
  {
    session: { ...seats, registration: false },
    labels: { capacityLimitEnabled: true },
    is: '',
  },
])('$session with $labels is labelled "$is"', ({ session, labels, is }) =>
  expect(registrationLabelOf(session, labels)).toBe(is),
);
