/*
 * Lists an event's partners of one type, and the tags to filter partners by.
 */
import { group, type Routes } from '../http/routes';

const fields = { SPONSOR: 'sponsors', EXHIBITOR: 'exhibitors' } as const;

export const partners: Routes = {
  'GET /api/v1/event/:event/partners': group(({ event, query }) => {
    // Any other value, or none, means sponsors.
    const type = query.get('partnerType') === 'EXHIBITOR' ? 'EXHIBITOR' : 'SPONSOR';
    const found = event.partners.filter((partner) => partner['partner-type'] === type);
    if (query.get('sortField') === 'name') {
      const name = 'company-name';
      // A partner without a name sorts first. Only the filtered copy is reordered.
      found.sort((a, b) => (a[name] ?? '').localeCompare(b[name] ?? ''));
    }
    return { 'event-partners': { [fields[type]]: found } };
  }),

  'GET /api/v2/agenda/events/:event/tags/entity/PARTNER': group(({ event }) => ({
    entityFilters: event.partnerTags,
  })),
};
