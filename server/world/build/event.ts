/*
 * Builds an event's record from its plan and programme: the public details, tabs, speakers and
 * partners. What comes later, such as agenda, attendees, profiles and likes, starts out empty and
 * is filled in place by other builders. The plan's group must already be in the world, as account
 * and support address are taken from it. Ids are derived from the event's id and a position, so
 * reordering a plan renumbers its tabs and speakers.
 */
import { attributeDefinitions } from '../content/attributes';
import type { EventPlan } from '../content/plans';
import type { Event, EventTab, Speaker } from '../records';
import { DAY, instantOf } from '../tools/clock';
import type { EventWorld, World } from '../types';
import { meetingHours } from './meetings';
import { addPartners } from './partners';
import type { Programme, SpeakerEntry } from './programme';

/** An event with its speakers and partners. Agenda and people follow. */
export function startEvent(world: World, plan: EventPlan, programme: Programme): EventWorld {
  // Event 7 numbers its speakers from 7001, in the order of the programme.
  const speakers = programme.speakers.map((entry, at) =>
    toSpeaker(plan.id * 1000 + at + 1, entry, world.address),
  );
  // The empty lists and maps are more than placeholders: addAgenda, addAttendees and addPartners
  // write into them without creating them first. Only the agenda is replaced as a whole.
  const event: EventWorld = {
    event: toEvent(world, plan, programme),
    groupId: plan.groupId,
    published: true,
    tabs: plan.tabs.map(([type, name], at) => toTab(world, plan, type, name, at)),
    cards: [],
    venue: plan.venuePlatform
      ? {
          enabled: true,
          available: true,
          accountId: world.groups[plan.groupId].accountId,
          features: { community: true },
        }
      : null,
    flags: plan.flags ?? {},
    attendees: [],
    community: {
      code: plan.communityCode ?? null,
      members: [],
      requests: [],
      viewers: {},
      leads: {},
    },
    profiles: {},
    attributes: attributeDefinitions,
    sessionIds: [],
    agenda: {
      locations: [],
      filters: [],
      startDate: 0,
      endDate: 0,
      datesLabelType: 'DATES',
      datesLabelMapping: {},
      allowRating: true,
      rateAfterSessionStart: true,
      showAddToCal: true,
    },
    registrationLabels: {
      capacityLimitReached: 'Custom',
      capacityLimitReachedEnabled: true,
      capacityLimitReachedCustom: 'No seats left',
      capacityLimit: 'Limited seats',
      capacityLimitEnabled: true,
      capacityLimitCustom: '',
      capacityUnlimit: 'Save a seat',
      capacityUnlimitEnabled: true,
      capacityUnlimitCustom: '',
    },
    registrationAllowed: true,
    speakers,
    speakerOrder: inOrderOfNames(speakers),
    likes: { sessions: {}, speakers: {} },
    partners: [],
    partnerTags: {},
    meetingLocations: ['Meeting Point Crane', 'Meeting Point Lighthouse Model', 'Quiet Corner'].map(
      (name, at) => ({ id: at + 1, name }),
    ),
    meetingSettings: {},
    defaultMeetingSettings: meetingHours(plan, programme),
  };
  // Partners are pushed into the lists of the finished object, so this can't come before it.
  addPartners(world, event, plan, programme);
  return event;
}

/**
 * Start and end are taken from the programme. The first and the last day each need an entry, and
 * the first entry of the first day is taken for the opening, so it has to be the earliest.
 */
function toEvent(world: World, plan: EventPlan, { firstDay, days }: Programme): Event {
  const { place } = plan;
  const pictures = `${world.address}/pictures/events/${plan.id}`;
  const last = days[plan.days - 1].entries;
  // The entry that begins last need not end last: one from 1000 that takes 60 minutes ends at
  // 1060, after one from 1030 that takes 20.
  const end = Math.max(...last.map(({ start, minutes }) => start + minutes));
  const from = instantOf(firstDay, days[0].entries[0].start, place.timezone);
  // The day is added before the conversion, so that the end is right on the event's clock even if
  // the clocks change in between.
  const to = instantOf(firstDay + (plan.days - 1) * DAY, end, place.timezone);
  // Parts that are missing or empty are dropped, or stray commas would remain.
  const address = [place.street, place.city, place.country].filter(Boolean).join(', ');
  // The year for the name is read in UTC, so the time zone of the machine can't move a first of
  // January into the year before. A plan with a placeholder for its dates also hides them,
  // although the timestamps are still filled in.
  return {
    id: plan.id,
    name: plan.name.replace('{year}', String(new Date(firstDay).getUTCFullYear())),
    description: plan.description,
    startTimestamp: from,
    endTimestamp: to,
    startDate: from,
    endDate: to,
    created: from - 200 * DAY,
    timezone: place.timezone,
    attendanceType: plan.attendanceType,
    hideDates: plan.datesPlaceholder !== undefined,
    datesPlaceholder: plan.datesPlaceholder ?? '',
    location: [place.city, place.country].filter(Boolean).join(', '),
    coverPhotoUrl: `${pictures}/cover.webp`,
    headerLogoUrl: `${pictures}/logo.webp`,
    indoorMapUrl: plan.hasMap ? `${pictures}/map.svg` : '',
    splashScreenPhotoSet: { large: `${pictures}/splash.webp` },
    splashScreenInterval: 1200,
    splashScreenDuration: 2500,
    accountId: world.groups[plan.groupId].accountId,
    privacy: plan.privacy,
    associatedOnly: !plan.openToEverybody,
    supportEmail: world.groups[plan.groupId].emailFeedbackTo,
    twitterHandle: plan.hashtag ?? '',
    twitterHashtag: plan.hashtag ?? '',
    website: `${world.address}/events/${plan.id}`,
    venue: {
      name: place.venue,
      city: place.city,
      address1: place.street,
      address2: place.country,
      displayAddress: place.street ? `${place.venue}, ${address}` : '',
      latitude: place.latitude,
      longitude: place.longitude,
      location: { lat: place.latitude, lon: place.longitude },
    },
    ...buttonFields(plan, pictures),
  };
}

/** Each button opens a poster of the event. */
function buttonFields({ buttons = [] }: EventPlan, pictures: string): Partial<Event> {
  // The app expects numbered fields instead of a list: the second button becomes
  // customButton2Name, customButton2Url and customButton2MobileUserMapper. Without buttons no
  // field is added.
  return Object.fromEntries(
    buttons.flatMap(([name, poster], at) => [
      [`customButton${at + 1}Name`, name],
      [`customButton${at + 1}Url`, `${pictures}/${poster}.svg`],
      [`customButton${at + 1}MobileUserMapper`, { firstName: 'name', registration_diet: 'diet' }],
    ]),
  );
}

function toTab(
  { address }: World,
  { id }: EventPlan,
  type: EventTab['type'],
  name: string,
  at: number,
): EventTab {
  // The third tab of event 7 has the id 703. Tabs of the type custom alone carry an address to
  // open.
  return {
    id: id * 100 + at + 1,
    type,
    name,
    mobileName: name,
    ...(type === 'custom' && { url: `${address}/events/${id}/floor-plan` }),
  };
}

function toSpeaker(id: number, entry: SpeakerEntry, address: string): Speaker {
  // These two fields serve the build and must not reach the record; the rest is carried over as it
  // is.
  const { fullName: _, portrait, ...speaker } = entry;
  // Without a portrait there is no address, and the thumbnails stay without one, too.
  const picture = portrait && `${address}/pictures/people/${id}-${portrait}.webp`;
  // The entry is spread first, so the id and the blank fields win over its own. The country code
  // becomes an English name, such as Germany for DE; a malformed code makes Intl throw.
  return {
    ...speaker,
    id,
    role: '',
    web: '',
    blog: '',
    twitterHandle: '',
    country: new Intl.DisplayNames(['en'], { type: 'region' }).of(entry.countryCode) ?? '',
    linkedinProfile: '',
    thumbnailUrl: picture,
    thumbnailSet: { large: picture, medium: picture },
  };
}

/** By family name, as the app's list has no order of its own. */
function inOrderOfNames(speakers: Speaker[]): number[] {
  const { compare } = new Intl.Collator('en');
  // The sort works on a copy, because the event's own list keeps the order of the ids. Whoever has
  // no family name is sorted by first name.
  return [...speakers]
    .sort((one, other) => compare(one.lastname || one.firstname, other.lastname || other.firstname))
    .map(({ id }) => id);
}
