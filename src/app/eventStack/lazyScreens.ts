/*
 * Gives each page above the tabs a component that stands in the stack at once, while its code sits
 * behind a dynamic import. Each loader awaits its module and returns the one named export that is
 * the page. They are made at module level so that a page keeps the same component type between
 * renders.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

// The pages above an event's tabs. Nobody starts on them without having seen the tabs.

export const Session = lazyScreen(
  async () =>
    (await import('@/agenda/screens/PeriodicallyRenderSession')).PeriodicallyRenderSession,
);
export const SingleSpeaker = lazyScreen(
  async () => (await import('@/agenda/screens/SingleSpeakerVesk')).SingleSpeakerVesk,
);
export const SelectAgendaTickets = lazyScreen(
  async () => (await import('@/agenda/screens/SelectAgendaTicketsVesk')).SelectAgendaTicketsVesk,
);
export const FilterAgenda = lazyScreen(
  async () => (await import('@/agenda/screens/FiltersAgendaVesk')).FiltersAgendaVesk,
);

export const MySchedule = lazyScreen(
  async () => (await import('@/meetings/screens/MySchedule')).MySchedule,
);
export const PendingInvites = lazyScreen(
  async () => (await import('@/meetings/screens/PendingInvites')).PendingInvites,
);
export const SingleMeeting = lazyScreen(
  async () => (await import('@/meetings/screens/SingleMeeting')).SingleMeeting,
);

export const AttendeePage = lazyScreen(
  async () => (await import('@/community/screens/AttendeePageVesk')).AttendeePageVesk,
);
/**
 * The route's name and the module's differ here, so a search for the screen has to follow the
 * import and not the constant.
 */
export const MatchmakingAttendee = lazyScreen(
  async () => (await import('@/community/screens/MatchmakingPerson')).MatchmakingPerson,
);
export const UserProfile = lazyScreen(
  async () => (await import('@/community/screens/UserProfileVesk')).UserProfileVesk,
);
export const FilterMatchmakingCommunity = lazyScreen(
  async () =>
    (await import('@/community/screens/FilterMatchmakingCommunity')).FilterMatchmakingCommunity,
);

export const Chat = lazyScreen(
  async () => (await import('@/messaging/screens/ChatScreen')).ChatScreen,
);
/**
 * The inbox loads the messaging feature's Conversations, not to be confused with Conversation
 * below, which comes from the chat module.
 */
export const Inbox = lazyScreen(
  async () => (await import('@/messaging/screens/Conversations')).Conversations,
);
export const EventUpdates = lazyScreen(
  async () => (await import('@/messaging/screens/EventUpdates')).EventUpdates,
);

/**
 * This and the next four pages name the same module. A module is evaluated once, so after the
 * first of them has loaded, the others find it ready and only pick another export.
 */
export const ChatList = lazyScreen(async () => (await import('@/chatModule/module')).ChatList);
export const ChatAttendees = lazyScreen(
  async () => (await import('@/chatModule/module')).ChatAttendees,
);
export const Conversation = lazyScreen(
  async () => (await import('@/chatModule/module')).Conversation,
);
export const SessionChat = lazyScreen(
  async () => (await import('@/chatModule/module')).SessionChat,
);
export const SessionChatThread = lazyScreen(
  async () => (await import('@/chatModule/module')).SessionChatThread,
);

/**
 * Unlike the chat pages, these three have a module each, so opening the list does not by itself
 * import the page of a single question or the form.
 */
export const QnaQuestions = lazyScreen(
  async () => (await import('@/qnaModule/screens/QnaQuestions')).QnaQuestions,
);
export const QnaQuestion = lazyScreen(
  async () => (await import('@/qnaModule/screens/QnaQuestion')).QnaQuestion,
);
export const AskQuestion = lazyScreen(
  async () => (await import('@/qnaModule/screens/AskQuestion')).AskQuestion,
);

export const SinglePoll = lazyScreen(
  async () => (await import('@/engagement/screens/SinglePoll')).SinglePoll,
);
export const PollResult = lazyScreen(
  async () => (await import('@/engagement/screens/PollResult')).PollResult,
);

export const SinglePartner = lazyScreen(
  async () => (await import('@/partners/screens/SinglePartnerVesk')).SinglePartnerVesk,
);
/**
 * Sponsors and exhibitors have separate filter pages, which matches the stack, where each gets
 * header buttons for its own kind of partner.
 */
export const FilterSponsors = lazyScreen(
  async () => (await import('@/partners/screens/FilterSponsors')).FilterSponsors,
);
export const FilterExhibitors = lazyScreen(
  async () => (await import('@/partners/screens/FilterExhibitors')).FilterExhibitors,
);
