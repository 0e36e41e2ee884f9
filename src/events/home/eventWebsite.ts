import type { Event } from '@/api/records/events';

/** The event's page for everybody; empty while no event is open. */
export const getPublicWebsiteBaseUrl = ({ id }: Event, eventsUrl: string) =>
  id ? `${eventsUrl}/events/${id}` : '';
