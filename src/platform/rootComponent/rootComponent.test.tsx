/*
 * Takes the registered root component and mounts it twice, as Android does when it makes a new
 * screen while the code lives on. The first mount has to show the app even when redrawn; the
 * second has to show nothing and reload.
 */
import { render, screen, waitFor } from '@testing-library/react-native';
import { reloadAppAsync } from 'expo';
import { AppRegistry, Platform, Text } from 'react-native';
import { startRootComponent } from './index.native';

jest.mock('expo', () => ({ reloadAppAsync: jest.fn() }));
jest.mock('expo-splash-screen', () => ({ preventAutoHideAsync: () => {} }));

test('the app starts anew once the system has made a second screen for it, not when it redraws the first', async () => {
  // On iOS the second mount would go through `restartApp` instead.
  jest.replaceProperty(Platform, 'OS', 'android');
  const register = jest.spyOn(AppRegistry, 'registerComponent');
  startRootComponent('app', () => () => <Text>Home</Text>);
  const [[, getRoot]] = register.mock.calls;
  const draw = () => {
    const Root = getRoot();
    return <Root />;
  };

  const first = render(draw());
  first.rerender(draw());
  expect(screen.getByText('Home')).toBeTruthy();
  // Unmounting doesn't reset what the module remembers, so the next render counts as a second
  // screen.
  first.unmount();
  expect(reloadAppAsync).not.toHaveBeenCalled();

  render(draw());
  expect(screen.queryByText('Home')).toBeNull();
  await waitFor(() => expect(reloadAppAsync).toHaveBeenCalledTimes(1));
});
