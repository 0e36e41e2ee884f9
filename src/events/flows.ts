import { put, select } from 'redux-saga/effects';
import type { goToMyEvents } from '@/events/actions';
import type { Event } from '@/events/types';
import { EVENTS_STACK_SCREENS_NAMES, STACKS_NAMES } from '@/foundation/navigation/routeNames';
import type { RootNavigation } from '@/foundation/navigation/types';
import { HIDE_OVER_APP_LOADER } from '@/foundation/store/actionTypes';
import type { RootState } from '@/foundation/store/types';
import { login } from '@/foundation/texts';
import { showToast } from '@/foundation/toast';

const getOpenEventId = (state: RootState) => state.eventData.currentEventId;

/** The last run's navigation has brought the person back to a page that has something to show. */
function isBackInPlace({ appLoading, eventData }: RootState) {
  const stack = appLoading.currentDrawerRouteName;
  if (!stack || stack === STACKS_NAMES.login) return false;
  return stack !== STACKS_NAMES.selectedEvent || Boolean(eventData.currentEventId);
}

/** Leads to the event that the device holds, else to the person's events. */
export function* goToMyEventsFlow({ payload }: ReturnType<typeof goToMyEvents>): Generator {
  const { navigation, params } = payload;
  const isSilentSignIn = params.callerContext === 'handleSilentSignIn';
  if (!isSilentSignIn || !(yield select(isBackInPlace))) {
    if (yield select(getOpenEventId)) navigation.navigate(STACKS_NAMES.selectedEvent);
    else navigation.navigate(STACKS_NAMES.events, { screen: EVENTS_STACK_SCREENS_NAMES.MY_EVENTS });
  }
  yield put({ type: HIDE_OVER_APP_LOADER });
}

type EventChoice = { event: Event; navigation: RootNavigation };

/** Opens the event when the device holds it. */
export function* goToEventFlow({ payload }: { payload: EventChoice }): Generator {
  const { event, navigation } = payload;
  if (event.id === (yield select(getOpenEventId))) navigation.navigate(STACKS_NAMES.selectedEvent);
  else showToast(login.loginToEventFailed);
  yield put({ type: HIDE_OVER_APP_LOADER });
}
