import type { RootState } from '@/app/store/types';
import { isWayToEvent } from '@/foundation/deepLink/selectors';

export type SliceName = keyof RootState;

/**
 * What of a slice stays on the device:
 * - `whole`: as it is, readable by whoever reads the device's storage
 * - `switches`: the same; what is true or false in it was set for good
 * - `sealed`: whole, encrypted with the installation's key
 * - `answers`: of a query cache, its finished queries
 * - `sealedAnswers`: the same, encrypted
 * - `nothing`: the slice starts anew each time
 */
type Keeping = 'whole' | 'switches' | 'sealed' | 'answers' | 'sealedAnswers' | 'nothing';

export const keptSlices: Record<SliceName, Keeping> = {
  // The group and its events: the first screen after a start is drawn from these.
  eventGroupConfig: 'switches',
  eventsList: 'whole',
  eventData: 'whole',
  eventTabs: 'whole',
  cardsOrder: 'whole',
  featuresFlags: 'switches',
  appSettings: 'whole',
  settings: 'whole',

  // The open event, so that it can be followed without a connection.
  agenda: 'whole',
  agendaFilter: 'whole',
  speaker: 'whole',
  polls: 'whole',
  partners: 'whole',
  partnersSortingAndFiltering: 'whole',
  community: 'whole',
  matchingCommunity: 'whole',
  eventUpdates: 'whole',

  // Chats keep their drafts: what somebody typed is never lost.
  inbox: 'sealed',
  chat: 'sealed',
  typed: 'sealed',
  chatDrafts: 'sealed',
  chatHistory: 'sealed', // with the person's login to the chat service

  // Who the person and others are, and with which addresses and tickets they sign in. Each event
  // group comes with the person's profile.
  userProfile: 'sealed',
  failedLoginAttempts: 'sealed',
  appLevelLogin: 'sealed',
  deepLinkData: 'sealed', // a link to an event waits for the sign-in
  eventGroups: 'sealed',
  tickets: 'sealed',
  people: 'sealed',
  editProfile: 'sealed', // what is typed there and not saved yet
  meetingDrafts: 'sealed',
  questions: 'sealed',
  questionDrafts: 'sealed', // apart from the others, since each key writes it

  meetings: 'answers',
  sponsorsAndExhibitors: 'answers',
  streamChat: 'sealedAnswers', // holds the token of the chat
  profile: 'sealedAnswers',
  meetingsPeople: 'sealedAnswers',
  matchmakingPeople: 'sealedAnswers',

  // Of the moment, or asked anew each time.
  answers: 'nothing',
  appLoading: 'nothing',
  popup: 'nothing',
  eventSplash: 'nothing',
  meetingSettings: 'nothing',
};

/**
 * A field that begins as true or false tells what is going on: a request, an open search. That has
 * ended with the app, so it begins anew at each start; all other fields come back. Except for:
 * - `lasts`: what is true or false for longer
 * - `ends`: what else belongs to something that went on
 * - `secret`: what is not even written
 * - a rule: what does so in some cases
 */
const fieldsApart: {
  [Name in SliceName]?: {
    [Field in keyof RootState[Name]]?:
      | 'lasts'
      | 'ends'
      | 'secret'
      | ((held: RootState[Name][Field]) => 'lasts' | 'ends');
  };
} = {
  deepLinkData: { deepLinkData: (link) => (isWayToEvent(link) ? 'lasts' : 'ends') },
  eventData: { isCommunityEnabled: 'lasts', isEventPublished: 'lasts', rivoTimelineLink: 'secret' },
  eventGroups: { appLevelLoginTicketId: 'lasts', searchTerm: 'ends' },
  eventsList: { searchTerm: 'ends' },
  agenda: { isRegistrationEnabled: 'lasts', virtualSessionData: 'secret' },
  agendaFilter: { agendaSearchTerm: 'ends' },
  speaker: { searchTerm: 'ends' },
  partners: {
    loadingFollowOrOfferType: 'ends',
    searchSponsorsActive: 'lasts',
    searchExhibitorsActive: 'lasts',
  },
  inbox: { isUnreadMessages: 'lasts', searchTerm: 'ends' },
  chat: { failedTarget: 'ends' },
  eventUpdates: { isUnreadUpdates: 'lasts' },
  community: { isJoined: 'lasts', isJoinRequested: 'lasts', markingAsLeadId: 'ends' },
  people: { isJoined: 'lasts' },
};

type Note = string | ((held: unknown) => string);

function noteOn(name: SliceName, field: string, held: unknown) {
  const note = (fieldsApart[name] as Record<string, Note> | undefined)?.[field];
  return typeof note === 'function' ? note(held) : note;
}

/**
 * Whether a field outlives the app. One that doesn't is mostly known by what it holds, and not even
 * written; a start also knows the value with which it begins.
 */
export function comesBack(name: SliceName, field: string, held: unknown, first = held) {
  const isFlag = [held, first].some((value) => typeof value === 'boolean');
  const isOfTheMoment = isFlag && keptSlices[name] !== 'switches';
  return (noteOn(name, field, held) ?? (isOfTheMoment ? 'ends' : 'lasts')) === 'lasts';
}

export const isQueryCache = (name: SliceName) => /answers/i.test(keptSlices[name]);
export const isSealed = (name: SliceName) => /sealed/.test(keptSlices[name]);
export const keptNames = (Object.keys(keptSlices) as SliceName[]).filter(
  (name) => keptSlices[name] !== 'nothing',
);
