import type { Ticket } from '@/api/records/tickets';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { eventHome } from '@/foundation/texts';
import { convertToIntegerCurrency } from '@/foundation/utilities/currency';

/** "$ 12.5" for 1250 cents. */
export const priceOf = ({ charge, currencySymbol }: Ticket) =>
  Number(charge) > 0
    ? `${currencySymbol} ${convertToIntegerCurrency(charge)}`.trim()
    : eventHome.free;

/** What somebody at the door reads: the ticket's number, or a link to the attendee. */
export const codeOf = ({ id, eventId, personId }: Ticket, isLink: boolean) =>
  isLink && eventId && personId
    ? `https://${AppConfig.ticketLinksHost}/events/${eventId}/attendees/${personId}`
    : String(id);
