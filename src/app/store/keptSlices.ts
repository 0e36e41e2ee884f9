import type { RootState } from '@/app/store/types';

export type SliceName = keyof RootState;

/**
 * What of a slice stays on the device:
 * - `whole`: as it is, readable by whoever reads the device's storage
 * - `sealed`: whole, encrypted with the installation's key
 * - `answers`: of a query cache, its finished queries
 * - `sealedAnswers`: the same, encrypted
 * - `nothing`: the slice starts anew each time
 */
type Keeping = 'whole' | 'sealed' | 'answers' | 'sealedAnswers' | 'nothing';

export const keptSlices: Record<SliceName, Keeping> = {
  // The group and its events: the first screen after a start is drawn from these.
  eventGroupConfig: 'whole',
  eventsList: 'whole',
  eventGroups: 'whole',
  eventData: 'whole',
  eventTabs: 'whole',
  cardsOrder: 'whole',
  featuresFlags: 'whole',
  appSettings: 'whole',
  settings: 'whole',

  // The open event, so that it can be followed without a connection.
  agenda: 'whole',
  agendaFilter: 'whole',
  speaker: 'whole',
  tickets: 'whole',
  polls: 'whole',
  partners: 'whole',
  partnersSortingAndFiltering: 'whole',
  community: 'whole',
  people: 'whole',
  matchingCommunity: 'whole',
  eventUpdates: 'whole',

  // Chats keep their drafts: what somebody typed is never lost.
  inbox: 'whole',
  chat: 'whole',

  // Who the person is, and with which addresses and tickets they tried to sign in.
  userProfile: 'sealed',
  failedLoginAttempts: 'sealed',

  meetings: 'answers',
  meetingsPeople: 'answers',
  sponsorsAndExhibitors: 'answers',
  streamChat: 'answers',
  matchmakingPeople: 'answers',
  profile: 'sealedAnswers',

  // Of the moment, or asked anew each time.
  appLoading: 'nothing',
  popup: 'nothing',
  editProfile: 'nothing',
  eventSplash: 'nothing',
  deepLinkData: 'nothing',
  appLevelLogin: 'nothing',
  meetingSettings: 'nothing',
};

export const isQueryCache = (name: SliceName) => /answers/i.test(keptSlices[name]);
export const isSealed = (name: SliceName) => /sealed/.test(keptSlices[name]);
export const keptNames = (Object.keys(keptSlices) as SliceName[]).filter(
  (name) => keptSlices[name] !== 'nothing',
);
