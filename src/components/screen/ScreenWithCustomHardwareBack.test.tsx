/*
 * Runs the back button handler and the poller inside a real navigator, to see both stop when
 * another screen covers theirs and start again when it goes. `BackHandler` is replaced by a list
 * of listeners, which `pressBack` asks from the newest to the oldest.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { Provider } from 'react-redux';
import { storeWith } from 'tests/storeWith';
import { ScreenWithCustomHardwareBack } from '@/components/screen/ScreenWithCustomHardwareBack';
import { WithPoller } from '@/components/screen/WithPoller';

/** Android asks the youngest listener first, until one has acted. */
const listeners: Parameters<typeof BackHandler.addEventListener>[1][] = [];
/**
 * `some` stops at the first listener that returns true, as a press does once it has been handled.
 */
const pressBack = () => [...listeners].reverse().some((listener) => listener({} as never));
beforeEach(() => {
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
    listeners.push(listener);
    // Removal must really take the listener out, or a covered screen would still answer the press.
    return { remove: () => listeners.splice(listeners.indexOf(listener), 1) };
  });
});

test('back button and poller belong to the screen that is in front', async () => {
  jest.useFakeTimers();
  const navigation = createNavigationContainerRef<Record<string, undefined>>();
  const Stack = createNativeStackNavigator();
  const onBackPress = jest.fn();
  const apiCall = jest.fn();
  render(
    <Provider store={storeWith()}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="Polls">
            {() => (
              <ScreenWithCustomHardwareBack onBackPress={onBackPress}>
                <WithPoller apiCall={apiCall} delay={100} leading />
              </ScreenWithCustomHardwareBack>
            )}
          </Stack.Screen>
          <Stack.Screen name="Poll">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Longer than one delay of 100 ms and shorter than two.
  const wait = () => act(() => jest.advanceTimersByTimeAsync(150));

  await wait();
  pressBack();
  // One call at the start because of `leading`, one after 100 ms; a third would be due at 200 ms.
  expect(apiCall).toHaveBeenCalledTimes(2);
  expect(onBackPress.mock.calls[0][1]).toMatchObject({ name: 'Polls' });

  act(() => navigation.navigate('Poll'));
  await wait();
  expect(apiCall).toHaveBeenCalledTimes(2);
  // The covered screen has let go of the button, so the press reaches the navigator's own
  // listener.
  act(() => void pressBack()); // leads back to the first screen
  expect(onBackPress).toHaveBeenCalledTimes(1);
  // No time has passed since the return: the third call is the leading one, made as the focus
  // comes back.
  expect(apiCall).toHaveBeenCalledTimes(3);
  jest.useRealTimers();
});
