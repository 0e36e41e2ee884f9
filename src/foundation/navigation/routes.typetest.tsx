import { createStack } from '@/foundation/navigation/createStack';
import { routeOfTab } from '@/foundation/navigation/routeNames';
import type { EventRoutes } from '@/foundation/navigation/routes';
import type { OfRoute, RootNavigation } from '@/foundation/navigation/types';

// Never run: `tsc` fails when one of these mistakes gets through.

export function senders({ navigate }: RootNavigation, anyText: string) {
  navigate('Session', { isFromAgenda: true });
  navigate('EventMain', { screen: 'BottomTabs', params: { screen: routeOfTab(anyText) } });
  // @ts-expect-error no such route
  navigate('Sesion', { isFromAgenda: true });
  // @ts-expect-error a tab's route is no door for any text
  navigate(anyText);
  // @ts-expect-error its parameters are missing
  navigate('Session');
  // @ts-expect-error those of another route
  navigate('Session', { speakerId: 1 });
  // @ts-expect-error it takes none
  navigate('Inbox', { eventId: 1 });
  // @ts-expect-error its stack may not be open yet
  navigate('MyEvents');
  // @ts-expect-error a screen of another stack
  navigate('MainStack', { screen: 'Inbox' });
  // @ts-expect-error nor can that one be left alone there
  navigate('MainStack', { state: { routes: [{ name: 'Inbox', params: undefined }] } });
  // @ts-expect-error the inner parameters are missing
  navigate('LoginStack', { screen: 'TroubleshootLogin' });
  // @ts-expect-error an inner parameter that it doesn't know
  navigate('MainStack', { screen: 'MyEvents', params: { refresh: true, fromSideMenu: true } });
  // @ts-expect-error a redirect to nowhere
  navigate('MainStack', { screen: 'EditProfile', params: { redirectTo: { screen: 'Home' } } });
}

const Stack = createStack<EventRoutes>();
const Speaker = ({ route }: OfRoute<'SingleSpeaker'>) => route.params.speakerId;

export const stacks = () => [
  <Stack.Screen key={1} name="SingleSpeaker" component={Speaker} />,
  // @ts-expect-error the screen of another route
  <Stack.Screen key={2} name="Session" component={Speaker} />,
  // @ts-expect-error a route of another stack
  <Stack.Screen key={3} name="Settings" component={() => null} />,
];
