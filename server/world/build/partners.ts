/*
 * Turns the partners of a programme into records and adds them to the event, with tags for those
 * that have themes. A partner's facts are a loose list, so stand, themes and tier are told apart
 * by their content. Tier colours depend on the order in which the tiers turn up, which makes the
 * order of the partners matter.
 */
import type { EventPlan } from '../content/plans';
import type { Partner, TagGroup } from '../records';
import type { EventWorld, World } from '../types';
import type { Programme } from './programme';

/** From the most to the least generous. */
const tierColors = ['1f6f78', 'c98a1b', '5b6bd6', '8a6d5b'];

/** Sponsors and exhibitors, each with its mark and, most of them, a stand, a tier and tags. */
export function addPartners(
  { address }: World,
  event: EventWorld,
  { id: eventId, partnerThemes }: EventPlan,
  { partners }: Programme,
) {
  // The first tier to appear gets the first colour, so the most generous partners should come
  // first. A fifth tier would begin again with the first colour.
  const tiers: string[] = [];
  for (const [at, { heading: name, facts, text, quote }] of partners.entries()) {
    // Only the kind has a fixed place, at the front.
    const [kind, ...rest] = facts;
    const themes = rest.filter((fact) => partnerThemes.includes(fact));
    const stand = rest.find((fact) => /^(Stand|Stall) /.test(fact));
    // The tier has no mark of its own: it is the first fact that is neither stand nor theme. Of
    // "Stand 12", "Gold" and a known theme, "Gold" remains.
    const tier = rest.find((fact) => fact !== stand && !themes.includes(fact));
    if (tier && !tiers.includes(tier)) tiers.push(tier);

    const id = eventId * 100 + at + 1;
    // Accents are split off and removed, and other characters collapse into single hyphens: "Café
    // Löwe & Co." becomes "Cafe-Lowe-Co-", then loses the hyphen at its end.
    const slug = name
      .normalize('NFD')
      .replace(/\p{Mark}/gu, '')
      .replace(/[^a-zA-Z0-9]+/g, '-')
      .replace(/^-|-$/g, '');
    const partner: Partner = {
      id,
      'partner-type': kind === 'Sponsor' ? 'SPONSOR' : 'EXHIBITOR',
      'company-name': name,
      'logo-url': `${address}/pictures/partners/${encodeURIComponent(name)}.svg`,
      description: text,
      email: `hello@${slug.toLowerCase()}.example`,
      'website-url': `https://${slug.toLowerCase()}.example`,
      ...(stand && { 'location-at-event': stand }),
      ...(tier && {
        'tier-label': tier,
        'tier-color': tierColors[tiers.indexOf(tier) % tierColors.length],
      }),
      ...(quote && { 'offer-text': quote }),
    };
    event.partners.push(partner);
    if (themes.length > 0) event.partnerTags[id] = [tagGroup(themes, partnerThemes)];
  }
}

/**
 * Tag ids follow the plan's list of themes, not the partner's, so a theme has the same id with all
 * partners. The third theme is 103 everywhere.
 */
const tagGroup = (themes: string[], all: string[]): TagGroup => ({
  id: 1,
  name: 'What they do',
  tags: themes.map((name) => ({ id: 101 + all.indexOf(name), name })),
});
