/*
 * Runs the chat provider against a local platform, with a store whose event has its venue
 * available or not. `open` mounts the chat hooks inside the provider and returns `chat`, which
 * reads their latest result, and `change`, which alters the event while everything stays mounted.
 * The first test goes from connecting, through sending a message, to losing the venue; the second
 * checks that nobody is connected without one.
 */
import 'tests/fetchAndSockets';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { localPlatform } from 'tests/localPlatform';
import { signedIn } from 'tests/signedIn';
import { storeWith } from 'tests/storeWith';
import { STATE_RESTORED } from '@/foundation/store/actionTypes';
import { ChatProvider } from '@/messaging/embeds/ChatProvider';
import { useChatService } from '@/messaging/embeds/useChatService';
import { useCreateChannel } from '@/messaging/embeds/useCreateChannel';

const platform = localPlatform();
const { countOf } = signedIn(platform);
const PRIYA = 1007;

function open(available: boolean) {
  const venueConfigs = { enabled: true, available };
  const eventData = { currentEventId: 78, venueConfigs };
  const store = storeWith({ eventData });
  const app = renderHook(
    () => {
      const [createChannel] = useCreateChannel();
      return { ...useChatService(), createChannel };
    },
    {
      wrapper: ({ children }: PropsWithChildren) => (
        <Provider store={store}>
          <ChatProvider>{children}</ChatProvider>
        </Provider>
      ),
    },
  );
  const change = (change: object) =>
    act(async () => {
      // The merge is shallow: a `venueConfigs` passed in replaces the whole held one, so `{
      // available: false }` leaves no `enabled` in the payload. Fields that aren't passed, such as
      // the event id, are carried over.
      const held = store.getState().eventData;
      store.dispatch({ type: STATE_RESTORED, payload: { eventData: { ...held, ...change } } });
    });
  // `chat` is a function because each render replaces the hooks' result, and a value read once
  // would go stale.
  return { chat: () => app.result.current, change };
}

test('an introduction reaches the other person’s chat, for as long as there is a venue', async () => {
  const { chat, change } = open(true);
  await waitFor(() => expect(chat().isConnected).toBe(true));
  // Taken while the venue is still there. The context holds null later, and only this reference
  // lets the test ask whether the old service has disconnected.
  const { chatService, createChannel } = chat();
  const answer = await act(() => createChannel({ eventId: 78, recipientId: PRIYA }).unwrap());
  const message = { channelId: answer?.id ?? '', message: 'Shall we meet?' };
  // The token may have run out since the event was opened.
  await platform.lever('POST /_test/tokens/expire', { kind: 'chat' });
  expect(await chatService?.sendMessage(message)).toMatchObject({ success: true });
  const { body } = await platform.lever('GET /_test/chat/messages?eventId=78');
  expect(body.at(-1)).toMatchObject({ from: 1001, channelId: answer?.id, text: 'Shall we meet?' });

  await change({ venueConfigs: { available: false } });
  // The context is already empty here, whereas the service disconnects asynchronously and has to
  // be waited for.
  expect(chat()).toMatchObject({ chatService: null, isConnected: false, currentUser: null });
  await waitFor(() => expect(chatService?.getConnected()).toBe(false));
  expect(await chatService?.sendMessage(message)).toMatchObject({
    success: false,
    error: new Error('User not connected to chat'),
  });
});

test('an event without a venue is asked who the person is, and connects nobody', async () => {
  const { chat } = open(false);
  // Waiting for the request first shows that the lookup of the person did run, so the null service
  // below isn't just the state before anything happened.
  await waitFor(async () => expect(await countOf('POST', 'GET_STREAM')).toBe(1));
  expect(chat()).toMatchObject({ chatService: null, isLoadingUser: false, userError: null });
});
