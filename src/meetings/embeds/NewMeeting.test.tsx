/*
 * Runs the invitation sheet against a local platform and checks what is sent, what the person sees
 * and when the caller hears of a meeting. Each test builds a store and a sheet, and most fill in
 * the form with the same helper. Rules given to the platform change its answers from then on, so
 * whether a rule is set before or after the form has loaded matters. Rules and the shared mock are
 * reset around each test.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { localPlatform } from 'tests/localPlatform';
import { signedIn } from 'tests/signedIn';
import { storeWith } from 'tests/storeWith';
import { MINUTE } from '@/foundation/time/timestamps';
import { NewMeeting } from '@/meetings/embeds/NewMeeting';
import { ChatContext, NO_CHAT } from '@/messaging/embeds/useChatService';

/**
 * The 78 must match the event id that `sheet` passes, or rules and counts would look at another
 * path than the one the form posts to.
 */
const INVITATIONS = '/api/v2/meetings/events/78/scheduledMeetings';

const platform = localPlatform();
const { countOf } = signedIn(platform);

const onInviteSent = jest.fn();

/**
 * Gives a function rather than an element, so that a test can render again with another `visible`
 * on the same store. Drafts thus survive the change, as they do in the app.
 */
function sheet(drafts = {}) {
  const event = { id: 78, name: 'Summit', timezone: 'Europe/London' };
  const store = storeWith({
    eventData: { event, currentEventId: 78 },
    meetingDrafts: { drafts },
  });
  return (visible: boolean) => (
    <Provider store={store}>
      <ChatContext.Provider value={NO_CHAT}>
        <NewMeeting
          visible={visible}
          onDismiss={() => {}}
          guestAttendee={{ id: 1007, firstName: 'Priya' }}
          eventId={78}
          openChat={() => {}}
          onInviteSent={onInviteSent}
        />
      </ChatContext.Provider>
    </Provider>
  );
}

/** Fills in what is needed. Gives the button that sends it. */
async function fillIn() {
  // Waits until the free times have been loaded. The pattern fits names such as "1:00PM - 1:30PM",
  // and the first one is taken.
  const [time] = await screen.findAllByRole('button', { name: /^\d+:\d\d[AP]M - / });
  fireEvent.press(time);
  fireEvent.changeText(screen.getByPlaceholderText('Add location'), 'By the big map');
  return screen.getByRole('button', { name: 'Send invite' });
}

beforeEach(() => onInviteSent.mockClear());
// The rules are held by the platform, not by the test, and would otherwise shape the answers in
// the next one.
afterEach(() => platform.lever('DELETE /_test/rules'));

test('whoever closes the sheet too early still learns of the meeting', async () => {
  // The delay leaves time to close the sheet while the request is still on its way.
  const slow = { method: 'POST', path: INVITATIONS, delayMs: 300 };
  await platform.lever('POST /_test/rules', slow);
  const shown = sheet();
  render(shown(true));

  const send = await fillIn();
  fireEvent.press(send);
  // A second press during the request must not make a second invitation; the count at the end
  // shows a single POST.
  fireEvent.press(send);
  // Hides the sheet as a parent would, without unmounting it.
  screen.rerender(shown(false));

  await waitFor(() => expect(onInviteSent).toHaveBeenCalledTimes(1));
  const [{ newMeetingData }] = onInviteSent.mock.calls[0];
  expect(newMeetingData).toMatchObject({ status: 'PENDING', physicalLocation: 'By the big map' });
  expect(await countOf('POST', INVITATIONS)).toBe(1);
});

// None of these bodies is a full meeting, yet the request went through. Calling it a failure would
// invite people to send the same invitation twice.
test.each([
  { answer: 'no body', body: '' },
  { answer: 'an empty record', body: {} },
  { answer: 'a meeting without its status', body: { id: 5, participants: [] } },
])('an invitation counts as sent when the server says $answer', async ({ body }) => {
  await platform.lever('POST /_test/rules', { method: 'POST', path: INVITATIONS, body });
  render(sheet()(true));
  fireEvent.press(await fillIn());
  await waitFor(() => expect(onInviteSent).toHaveBeenCalledTimes(1));
});

test('an invitation that a hotel’s sign-in page has answered does not count as sent', async () => {
  // Text where a record is expected. Unlike the empty body above, this shows that something else
  // has answered.
  const body = '<html>Welcome</html>';
  await platform.lever('POST /_test/rules', { method: 'POST', path: INVITATIONS, body });
  render(sheet()(true));
  const send = await fillIn();
  fireEvent.press(send);
  // The request has to be seen first: an enabled button proves nothing before the press has had
  // its effect.
  await waitFor(async () => expect(await countOf('POST', INVITATIONS)).toBe(1));
  await waitFor(() => expect(send).toBeEnabled());
  expect(onInviteSent).not.toHaveBeenCalled();
  // What was filled in is still there, so the person can try again.
  expect(screen.getByDisplayValue('By the big map')).toBeTruthy();
});

test('a time that names no zone is shown as UTC and goes back as it came', async () => {
  // London is on UTC in January, so 13:00 must read 1:00PM, and 30 minutes later is 1:30PM. A year
  // far ahead keeps the time from counting as past.
  const times = ['2099-01-21T13:00:00'];
  const body = { times, duration: 30 * MINUTE };
  await platform.lever('POST /_test/rules', { path: '/timesAvailable', body });
  render(sheet()(true));
  const send = await fillIn();
  expect(screen.getByText('1:00PM - 1:30PM')).toBeTruthy();
  fireEvent.press(send);
  await waitFor(() => expect(onInviteSent).toHaveBeenCalledTimes(1));
  // Reads the request as the platform received it: the time must not have gained a zone on the
  // way.
  const { calls } = (await platform.lever(`GET /_test/calls?method=POST&path=${INVITATIONS}`)).body;
  expect(calls[0].body.selectedTimes).toEqual(times);
});

test('after a refusal only times that are still free are offered', async () => {
  render(sheet()(true));
  const send = await fillIn();
  // Set only now, because the form needed a free time to be filled in. The refusal makes it look
  // up the times again, and this time there are none.
  await platform.lever('POST /_test/rules', { method: 'POST', path: INVITATIONS, status: 409 });
  await platform.lever('POST /_test/rules', { path: '/timesAvailable', body: { times: [] } });
  fireEvent.press(send);
  await screen.findByText('All timeslots are booked.', { includeHiddenElements: true });
});

test('free times that nobody could look up are not called booked', async () => {
  // A failed lookup and an empty list both leave no times to offer, but only the empty list means
  // that everything is booked.
  await platform.lever('POST /_test/rules', { path: '/timesAvailable', status: 500 });
  render(sheet()(true));
  await screen.findByRole('button', { name: /^Couldn’t fetch availability.*Message Priya$/ });
  expect(screen.queryByText('All timeslots are booked.')).toBeNull();
});

test('the greetings come back once one was cleared', async () => {
  render(sheet()(true));
  const greetings = () => screen.queryAllByRole('button', { name: /^Greetings!/ });
  fireEvent(await screen.findByPlaceholderText('Add intro message'), 'focus');
  // Tried again until it stops throwing: without a greeting on screen `first` is undefined, and
  // without the "Clear" button `getByRole` throws.
  const clear = await waitFor(() => {
    const [first] = greetings();
    // Nothing is measured in a test, so the height has to be supplied by hand.
    fireEvent(first, 'layout', { nativeEvent: { layout: { height: 90 } } });
    fireEvent.press(first); // once they have unfolded
    return screen.getByRole('button', { name: 'Clear' });
  });
  await waitFor(() => expect(greetings()).toHaveLength(0));
  fireEvent.press(clear);
  expect(greetings()).toHaveLength(1);
});

test.each([
  { when: 'yesterday', days: -1, canSend: false },
  { when: 'tomorrow', days: 1, canSend: true },
])('an invitation kept with a time of $when can be sent: $canSend', async ({ days, canSend }) => {
  // Yesterday's time is dropped from the draft when the form is shown, which leaves the invitation
  // without a time. The place stays in both cases.
  const selectedTime = new Date(Date.now() + days * 86_400_000).toISOString();
  // The key is the event's id and the guest's id, just as the sheet builds it; with any other key
  // the form would come up empty.
  render(sheet({ '78/1007': { selectedTime, physicalLocation: 'The café', intro: '' } })(true));
  expect(await screen.findByDisplayValue('The café')).toBeTruthy();
  // Asks for the button in the expected state, so a button in the other state gives no match and
  // fails the test.
  expect(screen.queryAllByRole('button', { name: 'Send invite', disabled: !canSend })).toHaveLength(
    1,
  );
});
