import { storeWith } from 'tests/storeWith';
import { goToMyEvents } from '@/events/actions';
import { SHOW_OVER_APP_LOADER } from '@/foundation/store/actionTypes';

const event = { currentEventId: 12 };
const myEvents = ['MainStack', { screen: 'MyEvents' }];

test.each([
  { at: 'LoginStack', eventData: event, leadsTo: ['EventMain'] },
  { at: 'LoginStack', eventData: {}, leadsTo: myEvents },
  { at: '', eventData: event, leadsTo: ['EventMain'] },
  { at: 'EventMain', eventData: event, leadsTo: undefined },
  { at: 'EventMain', eventData: {}, leadsTo: myEvents },
  { at: 'MainStack', eventData: {}, leadsTo: undefined },
])('a silent sign-in at "$at" with $eventData leads to $leadsTo', ({ at, eventData, leadsTo }) => {
  const navigation = { navigate: jest.fn(), canGoBack: () => false, goBack: () => {} };
  const store = storeWith({ appLoading: { currentDrawerRouteName: at }, eventData });
  store.dispatch({ type: SHOW_OVER_APP_LOADER });

  store.dispatch(goToMyEvents(navigation, { callerContext: 'handleSilentSignIn' }));

  expect(navigation.navigate.mock.calls).toEqual(leadsTo ? [leadsTo] : []);
  expect(store.getState().appLoading.showOverAppLoader).toBe(false);
});
