/*
 * Runs tapped notifications through the real handler and a store, while the chat manager and the
 * move to another event are mocked. Each case goes through tap, which opens a popup, presses the
 * notification and gathers what followed: screens, chats, event switches, the deep link record and
 * whether the popup still stands. The tables cover the open event 77, other events, and data that
 * leads nowhere.
 */
import { storeWith } from 'tests/storeWith';
import { goToMyEvents } from '@/events/actions';
import { getDeepLinkData } from '@/foundation/deepLink/selectors';
import { openPopup } from '@/foundation/popup/actions';
import { isPopupVisibleSelector } from '@/foundation/popup/selectors';
import { canOpenChat, openChatFromPush } from '@/messaging/services/chatManager';
import { handleNotificationOpened } from '@/messaging/services/openedPush';

jest.mock('@/messaging/services/chatManager', () => ({
  canOpenChat: jest.fn(async () => true),
  openChatFromPush: jest.fn(),
}));
jest.mock('@/events/actions', () => ({
  ...jest.requireActual('@/events/actions'),
  goToMyEvents: jest.fn(() => () => {}),
}));

const navigate = jest.fn();
// Clears the recorded calls but keeps the implementations, so canOpenChat goes on answering true.
beforeEach(() => jest.clearAllMocks());

async function tap(data: Record<string, unknown>) {
  const person = { id: 3 };
  const event = { id: 77, name: 'Longwave', supportEmail: 'help@example.com' };
  const store = storeWith({ eventData: { event, currentEventId: 77 }, userProfile: { person } });
  const navigation = { navigate, canGoBack: () => false, goBack: () => {} };
  store.dispatch(openPopup({ title: 'Save a seat for this session?' }));
  store.dispatch(handleNotificationOpened(data, navigation));
  // A chat opens only after the awaited answer of canOpenChat, so the calls are read one turn
  // later.
  await Promise.resolve();
  return {
    screens: navigate.mock.calls.map(([stack, target]) => ({ stack, ...target })),
    chats: jest.mocked(openChatFromPush).mock.calls.map(([{ channelId }]) => channelId),
    switches: jest.mocked(goToMyEvents).mock.calls.length,
    record: getDeepLinkData(store.getState()),
    isAsked: isPopupVisibleSelector(store.getState()),
  };
}

/**
 * Ids come as text, as in a push. The leading zero of '0121' checks that it is read as the number
 * 121.
 */
const HERE = { eventId: '77', groupId: '7' };
const ELSEWHERE = { eventId: '0121', groupId: '12' };
const MEETING = 'scheduled_meeting_notification';
const invitation = { type: MEETING, meetingId: '31', meetingNotificationType: 'CREATED' };
const cancellation = { type: MEETING, meetingId: '31', meetingNotificationType: 'CANCELLED' };

// '077 ' is read as 77 and so counts as the open event, and so does a push without any event id.
test.each([
  [{ type: 'personal', ...HERE }, { screen: 'Inbox' }],
  [{ type: 'organizer_push', ...HERE }, { screen: 'EventUpdates' }],
  [{ type: 'organizer_push', eventId: '077 ' }, { screen: 'EventUpdates' }],
  [{ type: 'organizer_push' }, { screen: 'EventUpdates' }],
  [
    { ...invitation, ...HERE },
    {
      screen: 'SingleMeeting',
      params: { meetingId: 31, type: 'push', page_type: 'From_Push_Notification' },
    },
  ],
  [
    { ...cancellation, ...HERE },
    { screen: 'MySchedule', params: { deletedMeetingId: 31 } },
  ],
  [{ ...invitation, meetingNotificationType: 'CONFIRMED', ...HERE }, { screen: 'MySchedule' }],
])('%j opens %j', async (data, target) => {
  expect(await tap(data)).toEqual({
    screens: [{ stack: 'EventMain', ...target }],
    chats: [],
    switches: 0,
    record: null,
    isAsked: false,
  });
});

// '121' comes without a group id, so that event can't be entered. A chat message is still tried
// from here, unlike the other types.
test.each([HERE, {}, { eventId: '121' }])('a message of %j opens its channel', async (place) => {
  const message = { type: 'message.new', channel_id: '5f/7a', ...place };
  expect(await tap(message)).toEqual({
    screens: [],
    chats: ['5f/7a'],
    switches: 0,
    record: null,
    isAsked: false,
  });
  // The chat is asked for with the id of the open event, even where the push named 121.
  expect(canOpenChat).toHaveBeenCalledWith(expect.objectContaining({ eventIdInt: 77 }));
});

// toEqual passes over undefined fields, so an empty object here means that the record holds no
// more than the type and the two event ids.
test.each([
  [{ type: 'personal', targetId: '12' }, { targetId: 12 }],
  [{ type: 'message.new', channel_id: '5f/7a' }, { channelId: '5f/7a' }],
  [{ type: 'profile_view' }, {}],
  [{ type: 'news' }, {}],
  [cancellation, { meetingId: 31, meetingNotificationType: 'CANCELLED' }],
])('%j of another event leads there first', async (data, record) => {
  expect(await tap({ ...data, ...ELSEWHERE })).toEqual({
    screens: [],
    chats: [],
    switches: 1,
    record: { type: data.type, eventId: 121, eventGroupId: 12, ...record },
    isAsked: true,
  });
});

// The popup closes only when something opens, hence isAsked stays true. '../../admin' and '' give
// no meeting id, and 'x' gives no group to enter event 121 with.
test.each([
  {},
  { type: null, eventId: null },
  { type: 'profile_view', ...HERE },
  { type: 'message.new', ...HERE },
  { type: MEETING, meetingId: '31', ...HERE },
  { ...invitation, meetingId: '../../admin', ...HERE },
  { ...invitation, meetingId: '', ...HERE },
  { type: 'organizer_push', eventId: '121' },
  { type: 'organizer_push', eventId: '121', groupId: 'x' },
])('%j does nothing', async (data) => {
  expect(await tap(data)).toEqual({
    screens: [],
    chats: [],
    switches: 0,
    record: null,
    isAsked: true,
  });
});
