import { isIncludingText } from '@/foundation/utilities/isIncludingText';
import type { Partner, PartnerTag } from '@/partners/types';

const SEARCHED = ['company-name', 'description', 'location-at-event', 'tier-label'] as const;

/** The text is taken as it is typed, blanks among it. */
export const filterPartnersBySearchTerm = <One extends Partner>(partners: One[], term: string) =>
  term
    ? partners.filter((partner) => SEARCHED.some((field) => isIncludingText(partner[field], term)))
    : partners;

/** Those that have all of the tags. While nobody knows who has which, all partners stay. */
export function filterPartnersByTags<One extends Partner>(
  partners: One[],
  tagIds: PartnerTag['id'][],
  entitiesTagsIds?: Record<string, PartnerTag['id'][]>,
) {
  if (tagIds.length === 0 || !entitiesTagsIds) return partners;
  return partners.filter(({ id }) => tagIds.every((tag) => entitiesTagsIds[id]?.includes(tag)));
}
