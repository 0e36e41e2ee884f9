import type { Event } from '@/api/records/events';
import { PUSH_DEEP_LINK } from '@/foundation/constants';
import { clearDeepLinkData, sendDeepLinkData } from '@/foundation/deepLink/actions';
import { getDeepLinkData } from '@/foundation/deepLink/selectors';
import { getCurrentEventId } from '@/foundation/event/selectors';
import { openMyEvents } from '@/foundation/navigation/openMyEvents';
import { EVENTS_STACK_SCREENS_NAMES, STACKS_NAMES } from '@/foundation/navigation/routeNames';
import type { RootNavigation } from '@/foundation/navigation/types';
import { getCurrentEmail } from '@/foundation/storage/credentialItems';
import { CLEAR_DEEP_LINK_DATA, HIDE_OVER_APP_LOADER } from '@/foundation/store/actionTypes';
import type { RootState, StoreAction } from '@/foundation/store/types';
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

function* open({ navigation, isAtStart, isFirstVisit }: Entry) {
  const link = yield* readStore(getDeepLinkData);
  if (isAtStart && !link && (yield* readStore(isBackInPlace))) return;
  if (isFirstVisit) {
    navigation.navigate(STACKS_NAMES.events, {
      screen: EDIT_PROFILE,
      params: {
        redirectTo: { screen: STACKS_NAMES.selectedEvent },
        redirectBack: { navigator: STACKS_NAMES.events, screen: MY_EVENTS },
      },
    });
    return;
  }
  // A new copy: the screen that it names opens now that its event is there, and clears it.
  if (link) yield put(sendDeepLinkData({ ...link, goToEventSagaFinished: true }));
  navigation.navigate(STACKS_NAMES.selectedEvent);
}

/** Opens an event whose data the store holds; before the first visit, the person's profile. */
export function* enterEvent(entry: Entry) {
  const { id } = entry.event;
  sendViewToInstana(`EventID_${id}`);
  setMetaToInstana('event_id', id);
  yield* open(entry);
  yield put(setTicketNumber(''));
  yield put(setPrimaryEmail(''));
  yield put({ type: HIDE_OVER_APP_LOADER });
}

/** Leaves the person on a page that has something to show. */
function* leadBack(navigation: RootNavigation) {
  yield* runAction(clearDeepLinkData(PUSH_DEEP_LINK)); // it would lead there again later
  if (yield* readStore(isBackInPlace)) return;
  if (yield* readStore(getCurrentEventId)) navigation.navigate(STACKS_NAMES.selectedEvent);
  else openMyEvents(navigation);
}

/** Tells the person why they are not in. */
export function* stayOut(navigation: RootNavigation, reason: string) {
  if (!(yield* waitFor(getCurrentEmail))) return; // signed out on the way, and told so
  showToast(reason);
  yield* leadBack(navigation);
}

/** The person has changed their mind on the way. The flow that was under way has ended. */
export function* giveUpEntryFlow({ payload }: StoreAction<'GIVE_UP_ENTRY'>) {
  yield put({ type: CLEAR_DEEP_LINK_DATA }); // the next start would follow the link after all
  yield put({ type: HIDE_OVER_APP_LOADER });
  yield* leadBack(payload.navigation);
}
