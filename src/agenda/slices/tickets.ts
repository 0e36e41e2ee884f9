import type { Ticket } from '@/agenda/types';
import { eventScoped } from '@/foundation/store/eventScoped';

type TicketsState = {
  loading: boolean;
  tickets: Ticket[];
  /** The tickets for which seats are saved. */
  selectedTicketsIds: Ticket['id'][];
  /** By ticket: the sessions in which it has a seat. */
  ticketsSessionsRegistrations: Record<string, number[]>;
  /** By ticket: what it may register for. */
  ticketsRegistrableSessionsRules: Record<string, unknown>;
  registeringToSessionWithId: number | false;
  /** By ticket: the sessions whose last seat request failed. */
  registrationErrors: Record<string, Record<string, number>>;
};

export const INITIAL_STATE: TicketsState = {
  loading: false,
  tickets: [],
  selectedTicketsIds: [],
  ticketsSessionsRegistrations: {},
  ticketsRegistrableSessionsRules: {},
  registeringToSessionWithId: false,
  registrationErrors: {},
};

export const ticketsReducer = eventScoped(INITIAL_STATE);
