import type { NormalizedPartners } from '@/api/endpoints/partners';
import type { PartnerTagsAnswer } from '@/api/records/partners';
import type { MarkedPartner, Partner, PartnerMarks, PartnerTag } from '@/partners/types';

/** The partner with its marks. Without any it stays the same record, so that nothing is redrawn. */
export function setFollower(
  partner: Partner,
  followed: PartnerMarks,
  specialOffers: PartnerMarks,
): MarkedPartner {
  const followUpRequest = followed[partner.id];
  const specialOfferRequest = specialOffers[partner.id];
  if (followUpRequest === undefined && specialOfferRequest === undefined) return partner;
  return { ...partner, followUpRequest, specialOfferRequest };
}

/** In the server's order. A list that isn't there yet is empty. */
export const convertFromNormalizedToArr = (
  { ids, items }: NormalizedPartners = { ids: [], items: {} },
  followed: PartnerMarks = {},
  specialOffers: PartnerMarks = {},
) => ids.map((id) => setFollower(items[id], followed, specialOffers));

type Groups = PartnerTagsAnswer['entityFilters'];
type Counted = { id: PartnerTag['id']; name: string; tags: Record<string, PartnerTag> };

/** The groups of tags that these partners have; each tag with the number of partners that have it. */
export function extractPartnersFilters(partners: Partner[] = [], entityFilters: Groups = {}) {
  // Keys that are whole numbers come out first, and in their order.
  const groups: Record<string, Counted> = {};
  for (const { id, name, tags } of partners.flatMap((partner) => entityFilters[partner.id] ?? [])) {
    groups[id] ??= { id, name, tags: {} };
    const counted = groups[id].tags;
    for (const tag of tags) counted[tag.id] = { ...tag, count: (counted[tag.id]?.count ?? 0) + 1 };
  }
  return Object.values(groups).map(({ tags, ...group }) => ({
    ...group,
    data: [{ tags: Object.values(tags) }],
  }));
}
