/*
 * Declares the native pages of an open event as one stack, with the bottom tabs at its base and
 * the detail, chat, question, poll and filter pages above. Page components come from the lazy
 * screens and header options mostly from shared creators, so this is where a route name, its
 * component and its header are tied together. Three hooks run beside the stack for as long as it
 * is mounted. The tabs are passed in by the parent and handed on to the tab bar.
 */
import {
  FilterPartnersBack,
  HeaderRightFilterAgenda,
  HeaderRightFilterCommunity,
  HeaderRightFilterPartners,
} from '@/app/eventStack/filterButtons';
import * as screens from '@/app/eventStack/lazyScreens';
import {
  attendeePageOptions,
  basicScreenVeskOptionsCreator,
  chatOptions,
  conversationsScreenOptions,
  filterScreenOptionsCreator,
  meetingScreenOptions,
  partnerScreenOptions,
  pollScreenOptions,
  sessionScreenOptions,
  speakerScreenOptions,
} from '@/app/eventStack/screenOptions';
import { tabScreens } from '@/app/eventStack/tabScreens';
import { useLoadAhead } from '@/app/eventStack/useLoadAhead';
import { withCustomHeader } from '@/components/headers/CustomHeader';
import { BottomTabsBar } from '@/events/screens/BottomTabsBar';
import { PARTNERS_CONTENT_TYPES } from '@/foundation/constants';
import type { NamedTab } from '@/foundation/event/types';
import { createStack } from '@/foundation/navigation/createStack';
import {
  SELECTED_EVENT_STACK_SCREENS_NAMES as NAMES,
  STACKS_NAMES,
} from '@/foundation/navigation/routeNames';
import type { EventRoutes } from '@/foundation/navigation/routes';
import { agenda, eventUpdates, qna } from '@/foundation/texts';
import { useTheme } from '@/foundation/theme/useTheme';
import { MyScheduleButton } from '@/meetings/embeds/MyScheduleButton';
import { useLoadEventTabsData } from '@/messaging/useLoadEventTabsData';
import { useNavigationOnNotification } from '@/messaging/useNavigationOnNotification';
import type { PartnerType } from '@/partners/types';

/**
 * Typed by the event's routes, so a screen name or params that do not belong to them fail to
 * compile. Created once at module level, because a new navigator on each render would remount all
 * its pages.
 */
const Stack = createStack<EventRoutes>();

const titled = (title: string) => basicScreenVeskOptionsCreator({ title });

/**
 * The same type goes to both header sides, so clearing and going back touch the tags of one kind
 * only: the sponsors' page leaves the exhibitors' choice alone.
 */
const partnerFilterOptions = (type: PartnerType) =>
  filterScreenOptionsCreator({
    // The header pieces are components returned from a function, so their store hooks run inside
    // the rendered header and not here, where no component is rendering.
    renderHeaderRight: () => <HeaderRightFilterPartners type={type} />,
    renderHeaderLeft: (navigation) => <FilterPartnersBack navigation={navigation} type={type} />,
  });

/**
 * Needs no type and no left piece of its own, so one options value is made at load and reused,
 * unlike the partner options, which are made per kind during render.
 */
const agendaFilterOptions = filterScreenOptionsCreator({
  renderHeaderRight: () => <HeaderRightFilterAgenda />,
});

const communityFilterOptions = filterScreenOptionsCreator({
  renderHeaderRight: () => <HeaderRightFilterCommunity />,
});

/** It names itself. */
const chatScreen = basicScreenVeskOptionsCreator();

/**
 * Turns off this stack's header for the tabs and for the pages that are registered with it; any
 * header on them has to come from the page itself.
 */
const hidden = { headerShown: false };

/** An open event: its bottom tabs, and the pages that open above them. */
export function BottomTabStack({ tabs }: { tabs: NamedTab[] }) {
  const { colors } = useTheme();
  // These hooks need the store or navigation around them, so they live in the component. They
  // stand before the return without conditions, as React needs the same hook order in each render.
  useNavigationOnNotification();
  useLoadEventTabsData();
  useLoadAhead();

  // No initial route is named, so the stack starts on its first screen and the tabs must stay
  // first. They use a render callback because they need the tabs prop; an inline component would
  // be a new type on each render and lose its state. The speaker page takes its identity from the
  // speaker id, as a string: going from speaker 5 to speaker 7 opens a second page instead of
  // changing the params of the first. Options on a screen override the shared ones above.
  return (
    <Stack.Navigator
      screenOptions={{
        ...withCustomHeader,
        contentStyle: { backgroundColor: colors.backgroundSkinColor },
      }}
    >
      <Stack.Screen name={STACKS_NAMES.bottomTabs} options={hidden}>
        {() => (
          <>
            <BottomTabsBar tabs={tabs} screens={tabScreens} />
            <MyScheduleButton />
          </>
        )}
      </Stack.Screen>
      <Stack.Screen name="Session" component={screens.Session} options={sessionScreenOptions} />
      <Stack.Screen name={NAMES.MY_SCHEDULE} component={screens.MySchedule} options={hidden} />
      <Stack.Screen name="PendingInvites" component={screens.PendingInvites} options={hidden} />
      <Stack.Screen
        name={NAMES.SINGLE_MEETING}
        component={screens.SingleMeeting}
        options={meetingScreenOptions}
      />
      <Stack.Screen
        name="SinglePartner"
        component={screens.SinglePartner}
        options={partnerScreenOptions}
      />
      <Stack.Screen
        name="SingleSpeaker"
        component={screens.SingleSpeaker}
        getId={({ params }) => String(params.speakerId)}
        options={speakerScreenOptions}
      />
      <Stack.Screen
        name="AttendeePage"
        component={screens.AttendeePage}
        options={attendeePageOptions}
      />
      <Stack.Screen
        name={NAMES.MATCHMAKING_ATTENDEE}
        component={screens.MatchmakingAttendee}
        options={attendeePageOptions}
      />
      <Stack.Screen name="Chat" component={screens.Chat} options={chatOptions} />
      <Stack.Screen name="UserProfile" component={screens.UserProfile} options={hidden} />
      <Stack.Screen name="SinglePoll" component={screens.SinglePoll} options={pollScreenOptions} />
      <Stack.Screen name="PollResult" component={screens.PollResult} options={pollScreenOptions} />
      <Stack.Screen
        name={NAMES.INBOX}
        component={screens.Inbox}
        options={conversationsScreenOptions}
      />
      <Stack.Screen
        name={NAMES.EVENT_UPDATES}
        component={screens.EventUpdates}
        options={titled(eventUpdates.eventUpdates)}
      />
      <Stack.Screen name="ChatList" component={screens.ChatList} options={chatScreen} />
      <Stack.Screen name="ChatAttendees" component={screens.ChatAttendees} options={chatScreen} />
      <Stack.Screen name="Conversation" component={screens.Conversation} options={chatScreen} />
      <Stack.Screen name="SessionChat" component={screens.SessionChat} options={chatScreen} />
      <Stack.Screen
        name="SessionChatThread"
        component={screens.SessionChatThread}
        options={chatScreen}
      />
      <Stack.Screen
        name="QnaQuestions"
        component={screens.QnaQuestions}
        options={titled(qna.qna)}
      />
      <Stack.Screen
        name="QnaQuestion"
        component={screens.QnaQuestion}
        options={titled(qna.question)}
      />
      <Stack.Screen
        name="AskQuestion"
        component={screens.AskQuestion}
        options={titled(qna.yourQuestion)}
      />
      <Stack.Screen
        name="SelectAgendaTickets"
        component={screens.SelectAgendaTickets}
        options={titled(agenda.tickets)}
      />
      <Stack.Screen
        name="FilterAgenda"
        component={screens.FilterAgenda}
        options={agendaFilterOptions}
      />
      <Stack.Screen
        name="FilterSponsors"
        component={screens.FilterSponsors}
        options={partnerFilterOptions(PARTNERS_CONTENT_TYPES.SPONSORS)}
      />
      <Stack.Screen
        name="FilterExhibitors"
        component={screens.FilterExhibitors}
        options={partnerFilterOptions(PARTNERS_CONTENT_TYPES.EXHIBITORS)}
      />
      <Stack.Screen
        name={NAMES.FILTER_MATCHMAKING_COMMUNITY}
        component={screens.FilterMatchmakingCommunity}
        options={communityFilterOptions}
      />
    </Stack.Navigator>
  );
}
