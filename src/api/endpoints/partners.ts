/*
 * Fetches an event's sponsors and exhibitors, and the tags of its partners. Partners are kept as a
 * list of ids beside a lookup by id, and tags get a flat list of ids per partner next to their
 * groups. Both transforms run inside the schema, so a query yields the finished form.
 */
import { checkedQuery } from '@/api/queryService';
import {
  type Partner,
  PartnersAnswer,
  PartnerTagsAnswer,
  type PartnerType,
} from '@/api/records/partners';
import * as v from '@/api/valibot';
import { arrayToObj } from '@/foundation/utilities/collections';

/** The partners of one kind, in the server's order. */
export type NormalizedPartners = { ids: Partner['id'][]; items: Record<string, Partner> };

export function transformPartnersResponseData(
  answer: PartnersAnswer,
  contentType: PartnerType,
): NormalizedPartners {
  // An answer without partners, or without this kind, gives an empty list and an empty lookup.
  const partners = answer['event-partners']?.[contentType] ?? [];
  // The order lives in `ids` alone: partners 3 and 1 give [3, 1], while an object lists
  // number-like keys in ascending order, 1 before 3.
  return { ids: partners.map(({ id }) => id), items: arrayToObj(partners, 'id') };
}

/** Adds the ids of all tags that a partner has, in whatever group. */
export const transformAssociatedTagsData = ({ entityFilters }: PartnerTagsAnswer) => ({
  entityFilters,
  entitiesTagsIds: Object.fromEntries(
    Object.entries(entityFilters).map(([partnerId, groups]) => [
      partnerId,
      groups.flatMap(({ tags }) => tags.map(({ id }) => id)),
    ]),
  ),
});

/** The organiser's order, or the alphabet's. */
export const SORT_FIELD = { position: 'position', name: 'name' } as const;
export type SortField = keyof typeof SORT_FIELD;

type Sorted = { eventId: number; sortField?: SortField; sortOrder?: 'asc' | 'desc' };

/**
 * The kind goes by two names, which must fit together: `partnerType` is sent to the server,
 * `contentType` is the key under which its answer is read. A mismatched pair would look like an
 * event without partners.
 */
const partnersQuery = (contentType: PartnerType, partnerType: string) =>
  checkedQuery(
    v.pipe(
      PartnersAnswer,
      v.transform((answer) => transformPartnersResponseData(answer, contentType)),
    ),
    ({ eventId, sortField = SORT_FIELD.position, sortOrder = 'asc' }: Sorted) => ({
      url: `/api/v1/event/${eventId}/partners`,
      params: { sortField, partnerType, sortOrder },
    }),
  );
export const sponsorsQuery = partnersQuery('sponsors', 'SPONSOR');
export const exhibitorsQuery = partnersQuery('exhibitors', 'EXHIBITOR');

/**
 * Takes the bare event id, unlike the two queries above, which take an object.
 */
export const partnerTagsQuery = checkedQuery(
  v.pipe(PartnerTagsAnswer, v.transform(transformAssociatedTagsData)),
  (eventId: number) => ({ url: `/api/v2/agenda/events/${eventId}/tags/entity/PARTNER` }),
);
