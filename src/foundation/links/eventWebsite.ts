import type { Event } from '@/events/types';

/** The event's page for everybody; empty while no event is open. */
export const getPublicWebsiteBaseUrl = ({ id }: Event, eventsUrl: string) =>
  id ? `${eventsUrl}/events/${id}` : '';
