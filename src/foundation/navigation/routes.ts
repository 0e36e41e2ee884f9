import type { Event } from '@/api/records/events';
import type { Meeting, TimedMeeting } from '@/api/records/meetings';
import type { Partner, PartnerType } from '@/api/records/partners';

// Every route of the app with its parameters, stack by stack. `undefined`: it opens without any.
// Parameters are saved with the person's place, so after a restart a function among them is gone.

/** Why somebody can't get in, as the popup that said so knows it. */
export type MismatchType = 'EMAIL_MISMATCH' | 'EMAIL_TICKET_MISMATCH' | 'DEEP_LINK_MISMATCH';

export type LoginRoutes = {
  /**
   * `isFromAddEG`: somebody who is signed in wants to see the events of another address too.
   * `isFromList`: Back from the organiser's list has led here, and would lead here again.
   */
  AppLevelLogin: { isFromAddEG?: boolean; isFromList?: boolean } | undefined;
  TicketIdLogin: undefined;
  TroubleshootLogin: { mismatchType: MismatchType; event?: Event };
  AlmostFinished: undefined;
};

/** These open inside an event and outside. */
type PeopleRoutes = {
  UserProfile: { fromSideMenu?: boolean } | undefined;
  AttendeePage: { attendeeId: number };
  Chat: { eventGroupId?: string; eventId: number | null; targetId?: number } | undefined;
};

export type MainRoutes = PeopleRoutes & {
  MyEvents: { refresh?: boolean } | undefined;
  OrganizerEvents: undefined;
  /** Where saving leads, where closing does, and what follows the saving. */
  EditProfile:
    | { redirectTo?: Redirect; redirectBack?: Redirect; submitCallback?: () => void }
    | undefined;
  Settings: undefined;
};

export type MeetingsSettingsRoutes = {
  MeetingsSettingsScreen: undefined;
  MeetingsAvailabilityScreen: undefined;
};

/** An event's tabs have the names that its organiser gave them: see `routeOfTab`. */
export type TabRoutes = Record<`${string}Tab` | 'More', undefined>;

export type EventRoutes = PeopleRoutes & {
  BottomTabs: Into<TabRoutes>;
  /** Shows the store's current session. */
  Session: { isFromAgenda: boolean };
  SingleSpeaker: { speakerId: number };
  SelectAgendaTickets: undefined;
  FilterAgenda: undefined;
  /** With the time that a meeting has left free. */
  MySchedule: { deletedMeetingId?: Meeting['id'] } | undefined;
  PendingInvites: undefined;
  SingleMeeting:
    | { meeting: TimedMeeting }
    | { meetingId: Meeting['id']; type: 'push' | 'in-app'; page_type: string };
  MatchmakingAttendeeScreen: { userProfileId: number; contactId?: number | string };
  FilterMatchmakingCommunity: undefined;
  Inbox: undefined;
  EventUpdates: undefined;
  ChatList: { meetingsEnabled: boolean };
  /** Everybody at the event, to start a chat with. */
  ChatAttendees: { meetingsEnabled: boolean };
  /** With a person, or the one at the other end of a channel. */
  Conversation: { channelId?: string; personId?: string; meetingsEnabled: boolean };
  SessionChat: { channelId: string; title: string };
  SessionChatThread: { channelId: string; title: string; messageId: string };
  QnaQuestions: undefined;
  QnaQuestion: { questionId: string };
  AskQuestion: undefined;
  SinglePoll: { isFromSession?: boolean } | undefined;
  PollResult: { index: number };
  SinglePartner: { contentType: PartnerType; partnerData: Pick<Partner, 'id'> };
  FilterSponsors: undefined;
  FilterExhibitors: undefined;
};

/** The stacks under the side menu. */
export type StackRoutes = {
  LoginStack: Into<LoginRoutes>;
  MainStack: Into<MainRoutes>;
  MeetingsSettings: Into<MeetingsSettingsRoutes>;
  EventMain: Into<EventRoutes>;
};

export type Routes = StackRoutes &
  LoginRoutes &
  MainRoutes &
  MeetingsSettingsRoutes &
  EventRoutes &
  TabRoutes;

/**
 * One screen of a navigator, with its parameters. `pop` goes back to it where it is open below,
 * `merge` leaves it the parameters that it has.
 */
export type ScreenIn<Table> = {
  [Name in keyof Table]: {
    screen: Name;
    pop?: boolean;
    merge?: boolean;
  } & (undefined extends Table[Name] ? { params?: Table[Name] } : { params: Table[Name] });
}[keyof Table];

/** One screen that takes the place of all that are open in its navigator. */
type ScreenAlone<Table> = {
  [Name in keyof Table]: { state: { routes: [{ name: Name; params: Table[Name] }] } };
}[keyof Table];

/** A navigator opens on the screen that is named, or as it was left. */
type Into<Table> = ScreenIn<Table> | ScreenAlone<Table> | undefined;

/** A place that one screen tells another to lead to. It carries no parameters. */
export type Redirect =
  | { navigator: 'MainStack'; screen: 'MyEvents' | 'OrganizerEvents' | 'UserProfile' }
  | { navigator?: undefined; screen: keyof StackRoutes };
