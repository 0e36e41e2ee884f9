/*
 * Keeps who joined an event's community, who asked to and whom each person marked as a lead, and
 * searches people in three ways. The community search works on lists of ids and account data; the
 * two searches under /people work on event profiles, which are filtered, sorted by name and then
 * cut into pages by onePage. Membership and leads change in place on the event, so the next search
 * already sees them.
 */
import { Answer, find, notFound } from '../http/answer';
import { group, type Routes } from '../http/routes';
import { eventProfile, publicProfile, venuePerson } from '../services/eventProfiles';
import { classicPerson } from '../services/people';
import type { Page, PeopleProfile } from '../world/records';
import type { EventWorld, Person, World } from '../world/types';

type Criterion = { field: string; value: unknown; action: string };
/**
 * The words AND and OR may stand between the criteria. searchVenuePeople drops them and reads the
 * criteria alone.
 */
type VenueSearch = { size?: number; page?: number; criteria?: (Criterion | 'AND' | 'OR')[] };
type ProfileSearch = {
  query?: string;
  page?: number;
  size?: number;
  filters?: ({ value: { second: string } } | 'OR')[];
  sortOrder?: { sortBy: 'COMMON_INTERESTS' | 'ALPHABETICAL_NAME' };
};

/**
 * Pages count from 0. Of 45 found, page 2 with a size of 20 holds the last 5, and totalPages is 3.
 * A page past the end is empty, and so is a size of 0, which would otherwise be divided by.
 */
function onePage<T>(found: T[], page = 0, size = 20): { content: T[]; page: Page } {
  const totalPages = size ? Math.ceil(found.length / size) : 0;
  const content = found.slice(page * size, (page + 1) * size);
  return { content, page: { number: page, size, totalElements: found.length, totalPages } };
}

/**
 * The texts are joined with spaces before the search, so 'anna li' can match a first name followed
 * by a last name. Lists such as interests are opened first. An empty search text matches
 * everybody.
 */
const holds = (texts: unknown[], wanted: string) =>
  texts.flat().join(' ').toLowerCase().includes(wanted.trim().toLowerCase());

const attribute = ({ attributes }: PeopleProfile, key: string) =>
  attributes.find((one) => one.key === key)?.value;

/**
 * The last name comes first, as this is what people are sorted by. The trim keeps a missing last
 * name from leaving a space in front.
 */
const nameOf = (profile: PeopleProfile) =>
  `${attribute(profile, 'lastName') ?? ''} ${attribute(profile, 'firstName') ?? ''}`.trim();
const byName = (a: PeopleProfile, b: PeopleProfile) => nameOf(a).localeCompare(nameOf(b));

/**
 * A profile without interests, or with something other than a list there, counts as having none.
 */
const interestsOf = (profile: PeopleProfile) => {
  const interests = attribute(profile, 'interests');
  return Array.isArray(interests) ? interests : [];
};

const textsOf = ({ attributes }: PeopleProfile) => attributes.map(({ value }) => value);

/** People who show themselves in the event's community, with as much as they show. */
const visible = (event: EventWorld) =>
  Object.values(event.profiles)
    .filter(({ isHidden }) => !isHidden)
    .map(publicProfile);

/**
 * The most exact criterion wins: ids first, then an address, then text. Ids and addresses are
 * looked up among all people of the world, while text searches those visible in the event.
 */
function searchVenuePeople(world: World, event: EventWorld, search: VenueSearch): PeopleProfile[] {
  const criteria = (search.criteria ?? []).filter(
    (one): one is Criterion => typeof one === 'object',
  );
  // Values are taken for an exact pair of field and action, so EQ and EXCLUDE on the same field
  // stay apart.
  const wanted = (field: string, action: string) =>
    criteria.filter((one) => one.field === field && one.action === action).map((one) => one.value);
  // A list of one or none, so that unknown people simply vanish from the result.
  const profileOf = (person?: Person) => (person ? [eventProfile(event, person)] : []);

  const excluded = wanted('USER_PROFILE_ID', 'EXCLUDE').map(Number);
  const ids = wanted('USER_PROFILE_ID', 'EQ').map(Number);
  if (ids.length) {
    // People come in the order of the ids asked for, not by name.
    return ids.flatMap((id) => (excluded.includes(id) ? [] : profileOf(world.people[id])));
  }
  const [email] = wanted('EMAIL', 'EQ');
  if (email) {
    // Only the wanted address is lowered here, so the match relies on accounts keeping theirs in
    // small letters.
    const address = String(email).toLowerCase();
    return profileOf(
      Object.values(world.people).find(({ account }) => account.emails.includes(address)),
    );
  }

  // Without a text, everybody visible is found, apart from the excluded.
  const [text] = wanted('COMMUNITY_MULTI_MATCH', 'MULTI_MATCH');
  return visible(event)
    .filter(({ userProfileId }) => !excluded.includes(userProfileId))
    .filter((profile) => !text || holds(textsOf(profile), String(text)))
    .sort(byName);
}

export const community: Routes = {
  'GET /api/v2/community/:event': group(({ event, me }) => ({
    joined: event.community.members.includes(me),
  })),

  'POST /api/v2/community/:event': group(({ event, me, query }) => {
    const { members, code } = event.community;
    // A community without a code is as open as a public event. Otherwise the code has to match
    // exactly, even for who is already a member.
    const isOpen = event.event.privacy === 'PUBLIC' || code === null;
    if (!isOpen && query.get('code') !== code) throw new Answer(409, 'Invalid code');
    if (!members.includes(me)) members.push(me);
    return {};
  }),

  'DELETE /api/v2/community/:event': group(({ event, me }) => {
    event.community.members = event.community.members.filter((id) => id !== me);
    return {};
  }),

  'POST /api/v2/community/:event/private': group(({ event, me }) => {
    const { requests } = event.community;
    // Asking only notes the request, once; it makes nobody a member.
    if (!requests.includes(me)) requests.push(me);
    return {};
  }),

  'PUT /api/v2/community/:event/lead/:person': group(({ event, me, params }) => {
    const { leads } = event.community;
    // Leads are kept under the person who marked them. The Set keeps a repeated call from adding
    // someone twice, and the id from the path becomes a number to match the others.
    leads[me] = [...new Set([...(leads[me] ?? []), Number(params.person)])];
    return {};
  }),

  'DELETE /api/v2/community/:event/lead/:person': group(({ event, me, params }) => {
    const { leads } = event.community;
    leads[me] = (leads[me] ?? []).filter((id) => id !== Number(params.person));
    return {};
  }),

  'GET /api/v2/community/:event/search': group(({ world, event, person, me, query }) => {
    const { members, viewers, leads } = event.community;
    const named = query.get('userIds')?.split(',').map(Number);
    const lists: Record<string, number[] | undefined> = {
      // Who hides the own views sees nobody else's.
      view: person.settings.profileViewActivity ? viewers[me] : [],
      leads: leads[me],
    };
    // Without userIds, the first filter gives the list and its order, and the others narrow it:
    // leads, then view, gives the leads who also looked at the caller's profile. An unknown filter
    // is an empty list, which finds nobody rather than falling back to the members.
    const [first, ...others] = query.getAll('filter').map((filter) => lists[filter] ?? []);
    // Only without ids and filters does this matter: the members of a community that isn't public
    // are listed for members alone.
    const isShown = event.event.privacy === 'PUBLIC' || members.includes(me);
    const found = (named ?? first ?? (isShown ? members : []))
      .filter((id) => others.every((list) => list.includes(id)))
      .flatMap((id) => world.people[id] ?? [])
      .filter(({ account }) => {
        const { firstName, lastName, title, company } = account;
        return holds([firstName, lastName, title, company], query.get('q') ?? '');
      });
    const offset = Number(query.get('offset') ?? 0);
    // The total below is taken before this cut, so the app can tell whether more follow.
    const shown = found.slice(offset, offset + Number(query.get('count') ?? 20));
    return {
      users: shown.map((one) => classicPerson(one, leads[me]?.includes(one.account.id) ?? false)),
      total: found.length,
    };
  }),

  'POST /api/v2/people/events/:event/userSearch': group<VenueSearch>(({ world, event, body }) => {
    // Paging comes before venuePerson, so only the people on the page are converted.
    const { content, page } = onePage(searchVenuePeople(world, event, body), body.page, body.size);
    return { content: content.map(venuePerson), page };
  }),

  'GET /api/v2/people/events/:event/user/details/search/:person': group(
    ({ world, event, params }) =>
      venuePerson(eventProfile(event, find(world.people, params.person, 'person'))),
  ),

  'POST /api/v2/people/events/:event/profiles/search': group<ProfileSearch>(
    ({ event, person, body }) => {
      const mine = interestsOf(eventProfile(event, person));
      // One of the chosen interests is enough to be found, so the OR between them can go.
      const wanted = (body.filters ?? []).flatMap((one) => (one === 'OR' ? [] : one.value.second));
      const shared = (profile: PeopleProfile) =>
        interestsOf(profile).filter((interest) => mine.includes(interest)).length;

      const found = visible(event)
        .filter(({ userProfileId }) => userProfileId !== person.account.id)
        .filter((profile) => holds(textsOf(profile), body.query ?? ''))
        .filter(
          (profile) =>
            !wanted.length || interestsOf(profile).some((interest) => wanted.includes(interest)),
        )
        .sort(byName);
      // Sorting is stable, so people with equally many shared interests stay in order of name.
      // Someone sharing 2 comes before two people sharing 1, who follow by name.
      if (body.sortOrder?.sortBy === 'COMMON_INTERESTS') {
        found.sort((a, b) => shared(b) - shared(a));
      }
      const { content, page } = onePage(found, body.page, body.size);
      return { content, page };
    },
  ),

  'POST /api/v2/people/events/:event/profiles/byUserProfileIds': group<number[]>(
    ({ event, body }) => body.flatMap((id) => event.profiles[id] ?? []).map(publicProfile),
  ),

  'GET /api/v2/people/events/:event/profiles/:contact': group(({ event, params }) => {
    // The path gives a contact's id, while profiles are keyed by the person's, so all of them are
    // looked through.
    const found = Object.values(event.profiles).find(
      ({ contactId }) => contactId === Number(params.contact),
    );
    if (!found) throw notFound(`contact ${params.contact}`);
    return publicProfile(found);
  }),
};
