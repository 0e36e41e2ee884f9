/*
 * Switches the open event under a mounted settings stack and checks that the old event's settings
 * disappear. Event 78 loads normally, while the request for 77 is made to answer 500.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { localPlatform } from 'tests/localPlatform';
import { signedIn } from 'tests/signedIn';
import { storeWith } from 'tests/storeWith';
import type { ScreenNavigation } from '@/foundation/navigation/types';
import { STATE_RESTORED } from '@/foundation/store/actionTypes';
import { MeetingsSettingsStack } from '@/meetings/MeetingsSettingsStack';

const platform = localPlatform();
signedIn(platform);

const inEvent = (id: number) => ({
  eventData: { event: { id, name: 'Summit' }, currentEventId: id },
});

test('the hours of one event are not offered for the next, whose own could not be had', async () => {
  await platform.lever('POST /_test/rules', { path: '/events/77/meetings', status: 500 });
  const store = storeWith(inEvent(78));
  render(
    <Provider store={store}>
      <NavigationContainer>
        <MeetingsSettingsStack navigation={{} as ScreenNavigation} />
      </NavigationContainer>
    </Provider>,
  );
  // The first event's settings must be on screen before the switch, or there would be nothing that
  // could wrongly stay.
  await screen.findByText('20 minutes');

  act(() => {
    const { eventData } = store.getState();
    // Both ids inside eventData are replaced together, and its other fields are carried over.
    const payload = { eventData: { ...eventData, ...inEvent(77).eventData } };
    store.dispatch({ type: STATE_RESTORED, payload });
  });
  await screen.findByText('Settings not available');
});
