import { getSignedInEmail } from '@/api/credentials';
import type { Event } from '@/api/records/events';
import { openMyEvents } from '@/events/services/openMyEvents';
import { PUSH_DEEP_LINK } from '@/foundation/constants';
import { clearDeepLinkData, sendDeepLinkData } from '@/foundation/deepLink/actions';
import { getDeepLinkData } from '@/foundation/deepLink/selectors';
import { getCurrentEventId } from '@/foundation/event/selectors';
import { goToLogin } from '@/foundation/navigation/goToLogin';
import { EVENTS_STACK_SCREENS_NAMES, STACKS_NAMES } from '@/foundation/navigation/routeNames';
import type { RootNavigation } from '@/foundation/navigation/types';
import { getCurrentEmail } from '@/foundation/storage/credentialItems';
import { CLEAR_DEEP_LINK_DATA, HIDE_OVER_APP_LOADER } from '@/foundation/store/actionTypes';
import type { AsyncAction, RootState, StoreAction } from '@/foundation/store/types';
import { put, readStore, runAction, waitFor } from '@/foundation/store/waitFor';
import { showToast } from '@/foundation/toast';
import { sendViewToInstana, setMetaToInstana } from '@/foundation/tracking/tracking';
import { setPrimaryEmail, setTicketNumber } from '@/login/actions';

/** The start has led back to a page that has something to show. The sign-in is no such page. */
export function isBackInPlace({ appLoading, eventData }: RootState) {
  const stack = appLoading.currentDrawerRouteName;
  if (!stack || stack === STACKS_NAMES.login) return false;
  return stack !== STACKS_NAMES.selectedEvent || Boolean(eventData.currentEventId);
}

const { EDIT_PROFILE, MY_EVENTS } = EVENTS_STACK_SCREENS_NAMES;

type Entry = {
  navigation: RootNavigation;
  event: Event;
  /** The device holds it from the last run, and it may be in front already. */
  isAtStart?: boolean;
  isFirstVisit: boolean;
};

/** Opens an event whose data the store holds; before the first visit, the person's profile. */
export function* enterEvent({ navigation, event, isAtStart, isFirstVisit }: Entry) {
  sendViewToInstana(`EventID_${event.id}`);
  setMetaToInstana('event_id', event.id);
  const link = yield* readStore(getDeepLinkData);
  const isThere = isAtStart && !link && (yield* readStore(isBackInPlace));
  if (isFirstVisit && !isThere) {
    const redirectTo = { screen: STACKS_NAMES.selectedEvent };
    const redirectBack = { navigator: STACKS_NAMES.events, screen: MY_EVENTS };
    const params = { redirectTo, redirectBack };
    navigation.navigate(STACKS_NAMES.events, { screen: EDIT_PROFILE, params });
  } else if (!isThere) {
    // A new copy: the screen that it names opens now that its event is there, and clears it.
    if (link) yield put(sendDeepLinkData({ ...link, goToEventSagaFinished: true }));
    navigation.navigate(STACKS_NAMES.selectedEvent);
  }
  yield put(setTicketNumber(''));
  yield put(setPrimaryEmail(''));
  yield put({ type: HIDE_OVER_APP_LOADER });
}

/** Leaves somebody who is signed in on a page that has something to show. */
export const leadBack =
  (navigation: RootNavigation): AsyncAction =>
  (_, getState) => {
    if (isBackInPlace(getState())) return;
    if (getCurrentEventId(getState())) navigation.navigate(STACKS_NAMES.selectedEvent);
    else openMyEvents(navigation);
  };

/** Tells the person why they are not in. */
export function* stayOut(navigation: RootNavigation, reason: string) {
  if (!(yield* waitFor(getCurrentEmail))) return; // signed out on the way, and told so
  showToast(reason);
  yield* runAction(clearDeepLinkData(PUSH_DEEP_LINK)); // it would lead there again later
  yield* runAction(leadBack(navigation));
}

/**
 * The way leads nowhere, or the person has changed their mind. The flow that was under way has ended.
 * A link to an event still waits for whoever has to sign in first.
 */
export function* giveUpEntryFlow({ payload }: StoreAction<'GIVE_UP_ENTRY'>) {
  const { navigation } = payload;
  try {
    if (!(yield* waitFor(getSignedInEmail))) return goToLogin(navigation);
    yield put({ type: CLEAR_DEEP_LINK_DATA }); // the next start would follow the link after all
    yield* runAction(leadBack(navigation));
  } finally {
    yield put({ type: HIDE_OVER_APP_LOADER }); // last: below it may be a page that they don't stay on
  }
}
