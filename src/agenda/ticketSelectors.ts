/*
 * Works out which seats the selected tickets hold and may still take. Plain readers of the tickets
 * slice feed memoised selectors. getSelectedTicketsSeats joins the selected ids with registrations
 * and rules, and both the limit check and the choices for one session build on its result. Those
 * choices are also joined with holders' names, so a selected ticket without a form submission
 * drops out of them while it still counts in the limit check.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { OwnedTicket, SeatTicket } from '@/agenda/types';
import type { RegistrableSessionsRule, Ticket } from '@/api/records/tickets';
import type { RootState } from '@/foundation/store/types';

export const getTicketsSelector = (state: RootState) => state.tickets.tickets;
export const getSelectedTicketsIdsSelector = (state: RootState) => state.tickets.selectedTicketsIds;
const getTicketsSessionsRegistrationsSelector = (state: RootState) =>
  state.tickets.ticketsSessionsRegistrations;
const getTicketsRegistrationRulesSelector = (state: RootState) =>
  state.tickets.ticketsRegistrableSessionsRules;
const getRegistrationErrorsSelector = (state: RootState) => state.tickets.registrationErrors;

/** What was answered at the registration, ticket by ticket. */
export const getRegistrationsFormsSubmissions = createSelector([getTicketsSelector], (tickets) => ({
  ticketsIds: tickets.map(({ id }) => id),
  submissions: tickets.map(({ formFields }) => formFields),
}));

/** The tickets whose holder filled in the registration form, with the holder's name. */
export const getEnrichedWithNameAndSelectedTicketsSelector = createSelector(
  [getTicketsSelector, getSelectedTicketsIdsSelector],
  (tickets, selectedIds): OwnedTicket[] =>
    tickets.flatMap((ticket) => {
      // A ticket without a submission is dropped, not listed with empty names.
      if (!ticket.formSubmission) return [];
      const { entities } = ticket.formSubmission;
      // Takes the first value of the first entity of this type. A missing entity or an empty list
      // of values gives an empty text.
      const answerTo = (type: string) =>
        entities.find(({ systemFieldType }) => systemFieldType === type)?.submissionValues[0] ?? '';
      return {
        ...ticket,
        ownerFirstName: answerTo('first-name'),
        ownerLastName: answerTo('last-name'),
        selected: selectedIds.includes(ticket.id),
      };
    }),
);

/** What a selected ticket has and may have. */
export type TicketSeats = {
  id: Ticket['id'];
  /** Ids of sessions. */
  seats: Set<number>;
  registrable: Set<number>;
  overlapping: Set<number>;
  rule?: RegistrableSessionsRule['ticketRule'];
};

/**
 * Keeps one entry for each selected id, in the order of selection. An id without registrations or
 * rules gets empty sets, because a Set made from undefined is empty, and its rule stays undefined.
 */
export const getSelectedTicketsSeats = createSelector(
  [
    getSelectedTicketsIdsSelector,
    getTicketsSessionsRegistrationsSelector,
    getTicketsRegistrationRulesSelector,
  ],
  (ids, seats, rules): TicketSeats[] =>
    ids.map((id) => ({
      id,
      seats: new Set(seats[id]),
      registrable: new Set(rules[id]?.sessions),
      overlapping: new Set(rules[id]?.overlappingSessions),
      rule: rules[id]?.ticketRule,
    })),
);

/**
 * A rule with limited false wins outright. Otherwise the seats must stay below both the number of
 * registrable sessions and the max, if there is one: 2 seats of 5 registrable pass without a max,
 * but not with a max of 2. A ticket without rules compares 0 with 0 and can take nothing.
 */
const canTakeAnother = ({ seats, registrable, rule }: TicketSeats) =>
  rule?.limited === false ||
  (seats.size < registrable.size && (rule?.max === undefined || seats.size < rule.max));

/** No selected ticket can take a further seat; nor can somebody who has selected none. */
export const checkTicketsSessionsRegistrationsMaxLimitReached = createSelector(
  [getSelectedTicketsSeats],
  (tickets) => !tickets.some(canTakeAnother),
);

/**
 * Looks through both lists, and one that has no sessions yet counts as not full. The result is a
 * plain boolean, so a change elsewhere in the agenda does not make the selector below compute
 * again.
 */
const getIsFull = ({ agenda }: RootState, sessionId: number) =>
  [agenda.agendaSessions, agenda.agendaFilteredSessions].some(({ sessions }) =>
    sessions?.some(({ id, registrationFull }) => id === sessionId && registrationFull),
  );

/** The selected tickets as choices for a seat in one session. */
export const getEnrichedSelectedTicketsSelector = createSelector(
  [
    getEnrichedWithNameAndSelectedTicketsSelector,
    getSelectedTicketsSeats,
    getRegistrationErrorsSelector,
    getIsFull,
    (_: RootState, sessionId: number) => sessionId,
  ],
  (tickets, allSeats, errors, registrationFull, sessionId): SeatTicket[] =>
    allSeats.flatMap(({ id, seats, registrable, overlapping, rule }) => {
      const ticket = tickets.find((one) => one.id === id);
      if (!ticket) return [];
      // Every ticket here is a selected one, so the flag is taken off, as SeatTicket demands.
      const { selected: _, ...owned } = ticket;
      return {
        ...owned,
        registrationFull,
        registered: seats.has(sessionId),
        registrable: registrable.has(sessionId),
        overlapping: overlapping.has(sessionId),
        registrationsMaxLimitReached: rule?.max === seats.size,
        hasError: errors[id]?.[sessionId] !== undefined,
      };
    }),
);
