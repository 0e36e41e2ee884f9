/*
 * Checks stored slices against the schemas of the server's records and gives back a partial root
 * state. migrate drops the query caches, sends each remaining slice through checkFields, and
 * passes the event group settings through their own reducer as a last step. Fields without a
 * schema come through as they were held. A refused field is missing from the result, so whoever
 * takes the state has to fill the gap from the initial slice.
 */
import { flag, goodOnes, id, list, tidied } from '@/api/answers';
import { AgendaSettings, EventMarker, Session, Speaker } from '@/api/records/agenda';
import { ClassicPerson, VenuePerson } from '@/api/records/community';
import { EventGroup, GroupSettings } from '@/api/records/eventGroups';
import { Event, EventTab, HomeCard, VenueConfig } from '@/api/records/events';
import { ChatMessage, EventUpdate } from '@/api/records/messages';
import { Poll, PollQuestionResult } from '@/api/records/polls';
import {
  AccountProfile,
  AttributeDefinition,
  ProfileAttribute,
  UserSettings,
  VenueProfile,
} from '@/api/records/profiles';
import { Question } from '@/api/records/questions';
import { Ticket } from '@/api/records/tickets';
import * as v from '@/api/valibot';
import { isQueryCache, type SliceName } from '@/app/store/keptSlices';
import { type Fields, isRecord } from '@/app/store/storedFields';
import type { RootState } from '@/app/store/types';
import type { DecoratedPoll } from '@/engagement/types';
import { UPDATE_APP_SETTINGS_ONLINE } from '@/foundation/store/actionTypes';
import { eventGroupConfigReducer } from '@/foundation/theme/slice';
import type { OwnMessage } from '@/messaging/types';

/**
 * Ties each schema to the type of the field it guards: a field that the slice lacks, or a schema
 * with another output, does not compile. Both levels are optional, since a slice or field without
 * an entry is kept unchecked.
 */
type Schemas = {
  [Name in SliceName]?: {
    [Field in keyof RootState[Name]]?: v.GenericSchema<unknown, RootState[Name][Field]>;
  };
};

/** What the person wrote and the server has not listed stays as it is. */
const ownMessage = v.custom<OwnMessage>((one) => isRecord(one) && one.id === undefined);

/** The fields that hold records of the server. Few starts need them. */
const schemasOfFields = (): Schemas => ({
  eventData: { event: Event, tabs: goodOnes(EventTab), venueConfigs: VenueConfig },
  eventsList: { upcomingEvents: goodOnes(Event), pastEvents: goodOnes(Event) },
  eventGroups: { eventGroups: goodOnes(EventGroup) },
  cardsOrder: { cardsOrder: goodOnes(HomeCard) },
  agenda: {
    agendaSessions: v.object({ sessions: goodOnes(Session) }),
    agendaFilteredSessions: v.object({ sessions: goodOnes(Session) }),
    agendaSettings: AgendaSettings,
    eventMarkers: goodOnes(EventMarker),
  },
  speaker: {
    speakers: goodOnes(Speaker),
    speakersOrder: v.object({ speakers: goodOnes(id) }),
  },
  polls: {
    polls: goodOnes(Poll),
    sessionPolls: goodOnes(Poll),
    results: goodOnes(PollQuestionResult),
    currentPoll: v.object({
      ...Poll.entries,
      isJoined: flag,
      isCommunityEnabled: flag,
      pollStatus: v.custom<DecoratedPoll['pollStatus']>(isRecord),
    }),
  },
  inbox: { chats: goodOnes(ChatMessage) },
  chat: { messages: v.record(v.string(), list(v.union([ChatMessage, ownMessage]))) },
  tickets: { tickets: goodOnes(Ticket) },
  community: { attendeesList: goodOnes(ClassicPerson), whoViewedList: goodOnes(ClassicPerson) },
  people: { people: goodOnes(VenuePerson) },
  questions: { questions: goodOnes(Question) },
  eventUpdates: { updateMessages: goodOnes(EventUpdate) },
  settings: { userProfileSettings: UserSettings },
  userProfile: {
    person: AccountProfile,
    userVenueProfile: VenueProfile,
    userNetworkingProfile: goodOnes(ProfileAttribute),
    userNetworkingProfileAttributes: goodOnes(AttributeDefinition),
  },
});

/** A field that its schema refuses is left out, and so begins anew. */
function checkFields(slice: Fields, schemas: Record<string, v.GenericSchema> = {}) {
  // In the inbox, for example, chats goes through goodOnes(ChatMessage), while every field without
  // an entry is taken over as it is.
  const fields = Object.entries(slice).map(([field, held]) => [
    field,
    field in schemas ? tidied(schemas[field], held) : held,
  ]);
  // A key holding undefined would still cover the initial value when the slice is spread over it;
  // a missing key does not. A null passes this filter.
  return Object.fromEntries(fields.filter(([, value]) => value !== undefined));
}

/** The colours at the top of that slice may be the dark ones. */
function checkGroupSettings(held: RootState['eventGroupConfig']) {
  // The light colours are spread last, so they win over colours of the same name at the top. If
  // there are none, the spread adds nothing.
  const data = tidied(GroupSettings, { ...held, ...held.lightModeColors });
  if (!data) return held; // the server has never sent any
  return eventGroupConfigReducer(held, { type: UPDATE_APP_SETTINGS_ONLINE, payload: { data } });
}

/**
 * Answers that an earlier version stored pass the door again, once; the query caches are asked for
 * anew.
 */
export function migrate(slices: Record<string, Fields>): Partial<RootState> {
  const schemas = schemasOfFields();
  // The cast is for the compiler alone. Query caches go by name before any check, so their keys
  // are absent from the result, not empty.
  const names = (Object.keys(slices) as SliceName[]).filter((name) => !isQueryCache(name));
  // A slice without an entry gives undefined here, which the default of checkFields turns into an
  // empty set of schemas.
  const state: Partial<RootState> = Object.fromEntries(
    names.map((name) => [name, checkFields(slices[name], schemas[name])]),
  );
  // This slice has no entry among the schemas, so it arrives here with all its held fields. If
  // none was stored, no key is added for it.
  const { eventGroupConfig } = state;
  return eventGroupConfig
    ? { ...state, eventGroupConfig: checkGroupSettings(eventGroupConfig) }
    : state;
}
