/*
 * Changes the content of the world while the platform runs. Most levers merge the fields they are
 * sent into the stored record, so whatever is left out stays as it was. Flags lie in two layers,
 * the world's and the event's, and when they are read for an event its own flags win.
 */
import { find } from '../http/answer';
import { open, type Routes } from '../http/routes';
import type { Event, GroupSettings, VenueConfig, VersionInfo } from '../world/records';
import type { EventWorld, Flags } from '../world/types';
import { type PollPatch, patchPoll } from './pollPatch';
import { patchSession, type SessionPatch } from './sessionPatch';

/** The event's own fields, and beside them what else belongs to the event. */
type EventPatch = Partial<Event> &
  Partial<Pick<EventWorld, 'published' | 'tabs' | 'cards' | 'registrationAllowed'>> & {
    /** null: the event has no venue platform. */
    venueConfig?: Partial<VenueConfig> | null;
  };

/**
 * The base for a patch when an event has no venue, so that a few sent fields still give a full
 * config.
 */
const venueOf = ({ accountId }: Event): VenueConfig => ({
  enabled: true,
  available: true,
  accountId,
  features: { community: false },
});

export const content: Routes = {
  'PATCH /_test/events/:event': open<EventPatch>(({ event, body }) => {
    // These are kept beside the event's record; left among `fields`, they would be written into
    // the record itself.
    const { published, tabs, cards, registrationAllowed, venueConfig, ...fields } = body;
    // `??` skips undefined and null but lets false through, so `published: false` takes effect.
    event.published = published ?? event.published;
    event.tabs = tabs ?? event.tabs;
    event.cards = cards ?? event.cards;
    event.registrationAllowed = registrationAllowed ?? event.registrationAllowed;
    if (venueConfig === null) event.venue = null;
    // The merge is shallow: a sent `features` replaces the old one whole. With no venue before, `{
    // available: false }` gives an enabled but unavailable venue with the event's account.
    if (venueConfig) event.venue = { ...(event.venue ?? venueOf(event.event)), ...venueConfig };
    Object.assign(event.event, fields);
    return { ...event.event, published: event.published, venueConfig: event.venue };
  }),

  'PATCH /_test/groups/:group': open<Partial<GroupSettings>>(({ world, params, body }) =>
    Object.assign(find(world.groups, params.group, 'event group'), body),
  ),

  'PATCH /_test/version': open<Partial<VersionInfo>>(({ world, body }) =>
    Object.assign(world.version, body),
  ),

  'GET /_test/flags': open(({ world, eventId }) => ({
    ...world.flags,
    ...(eventId ? world.events[eventId]?.flags : {}),
  })),

  /** For the event that is named, else for all events, whatever they had set before. */
  'PATCH /_test/flags': open<Flags>(({ world, eventId, body: { eventId: _, ...flags } }) => {
    if (eventId) return Object.assign(find(world.events, eventId, 'event').flags, flags);
    for (const event of Object.values(world.events)) {
      // An event's own value would hide the new general one, so it goes first. Flags that were not
      // sent stay.
      for (const key of Object.keys(flags)) delete event.flags[key];
    }
    return Object.assign(world.flags, flags);
  }),

  'PATCH /_test/sessions/:session': open<SessionPatch>(({ world, session, body }) =>
    patchSession(world, session, body),
  ),

  'PATCH /_test/polls/:poll': open<PollPatch>(({ poll, body }) => patchPoll(poll, body)),
};
