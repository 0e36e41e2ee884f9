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

export const keptSlices = {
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
} as const satisfies Record<SliceName, Keeping>;

/**
 * All fields come back at a start, except for:
 * - `ends`: what belongs to something that went on, such as a request or an open search
 * - `secret`: what is not even written
 * - a rule: what does so in some cases
 */
type Note<Held> = 'lasts' | 'ends' | 'secret' | ((held: Held) => 'lasts' | 'ends');

/** The fields that are true or false. */
type FlagOf<Slice> = {
  [Field in keyof Slice]-?: [Extract<Slice[Field], boolean>] extends [never] ? never : Field;
}[keyof Slice];

type NotesOn<Slice> = { [Field in FlagOf<Slice>]: Note<Slice[Field]> } & {
  [Field in keyof Slice]?: Note<Slice[Field]>;
};

type WithFlags = {
  [Name in SliceName]: (typeof keptSlices)[Name] extends 'whole' | 'sealed'
    ? [FlagOf<RootState[Name]>] extends [never]
      ? never
      : Name
    : never;
}[SliceName];

type Notes = { [Name in SliceName]?: NotesOn<RootState[Name]> };

/** Most of what is true or false tells what is going on, so each such field has to be named. */
const fieldsApart: Notes & Required<Pick<Notes, WithFlags>> = {
  eventsList: {
    isRefreshingUpcoming: 'ends',
    isRefreshingPast: 'ends',
    requestDoneUpcoming: 'ends',
    requestDonePast: 'ends',
    hasFailedUpcoming: 'ends',
    hasFailedPast: 'ends',
    searchActive: 'ends',
    searchTerm: 'ends',
  },
  eventData: {
    isCommunityEnabled: 'lasts',
    isEventPublished: 'lasts',
    isLoadError: 'ends',
    rivoTimelineLink: 'secret',
  },
  agenda: {
    isRegistrationEnabled: 'lasts',
    isFirstLoad: 'ends',
    isRefreshing: 'ends',
    isFiltering: 'ends',
    isSessionFirstLoad: 'ends',
    isLoadingLike: 'ends',
    isAddingToCal: 'ends',
    isVideoModalOpen: 'ends',
    isVirtualSessionLoading: 'ends',
    virtualSessionData: 'secret',
  },
  agendaFilter: { isFirstLoad: 'ends', searchAgendaActive: 'ends', agendaSearchTerm: 'ends' },
  speaker: {
    isFirstLoad: 'ends',
    isRefreshing: 'ends',
    searchSpeakersActive: 'ends',
    searchTerm: 'ends',
  },
  partners: {
    isLoadingFollowOrOffer: 'ends',
    loadingFollowOrOfferType: 'ends',
    searchSponsorsActive: 'lasts',
    searchExhibitorsActive: 'lasts',
  },
  community: {
    isJoined: 'lasts',
    isJoinRequested: 'lasts',
    isError: 'ends',
    isInfinite: 'ends',
    isRefreshing: 'ends',
    isLoadingList: 'ends',
    isLoadingJoin: 'ends',
    isLoadingLeave: 'ends',
    isRequestingToJoin: 'ends',
    markingAsLeadId: 'ends',
  },
  people: {
    isJoined: 'lasts',
    isInfinite: 'ends',
    isRefreshing: 'ends',
    isLoadingList: 'ends',
    isLoadingJoin: 'ends',
  },
  eventUpdates: { isKnown: 'lasts', isUnreadUpdates: 'lasts', isRefresh: 'ends' },
  inbox: {
    isUnreadMessages: 'lasts',
    isRefreshing: 'ends',
    searchChatsActive: 'ends',
    searchTerm: 'ends',
  },
  chat: { showLoaderForMessages: 'ends', failedTarget: 'ends' },
  polls: { isRefresh: 'ends', isLoadingResults: 'ends', isSubmitting: 'ends' },
  questionDrafts: { isSending: 'ends' },
  userProfile: { isLoading: 'ends', isSavingImage: 'ends', networkingProfileLoading: 'ends' },
  appLevelLogin: {
    isLoggingIn: 'ends',
    loggingInFailed: 'ends',
    ticketLoginFailed: 'ends',
    isInvalidVerificationToken: 'ends',
  },
  tickets: { loading: 'ends', registeringToSessionWithId: 'ends' },
  deepLinkData: { deepLinkData: (link) => (isWayToEvent(link) ? 'lasts' : 'ends') },
  eventGroups: {
    appLevelLoginTicketId: 'lasts',
    showVerifySpinner: 'ends',
    searchActive: 'ends',
    searchTerm: 'ends',
  },
};

/** Whether a field outlives the app. */
export function comesBack(name: SliceName, field: string, held: unknown) {
  const notes: { [Name in SliceName]?: Record<string, unknown> } = fieldsApart;
  const note = notes[name]?.[field] ?? 'lasts';
  return (typeof note === 'function' ? note(held) : note) === 'lasts';
}

export const isQueryCache = (name: SliceName) => /answers/i.test(keptSlices[name]);
export const isSealed = (name: SliceName) => /sealed/.test(keptSlices[name]);
export const keptNames = (Object.keys(keptSlices) as SliceName[]).filter(
  (name) => keptSlices[name] !== 'nothing',
);
