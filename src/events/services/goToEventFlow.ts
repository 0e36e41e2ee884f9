import { attachUserToEvent } from '@/api/endpoints/eventGroups';
import { loadEventTabs } from '@/api/eventTabs';
import type { Event } from '@/api/records/events';
import type { AccountProfile } from '@/api/records/profiles';
import { autoFillEditProfileForm, loadPeople, resetEditProfileForm } from '@/community/actions';
import {
  clearEventData,
  getVenueConfigAction,
  refreshEvent,
  updateEventDataAfterRefresh,
} from '@/events/actions';
import { associateUserWithEventGroup } from '@/events/services/associateUserWithEventGroup';
import { enterEvent } from '@/events/services/enterEvent';
import { getDeepLinkData } from '@/foundation/deepLink/selectors';
import { onError } from '@/foundation/errors/onError';
import { openMyEvents } from '@/foundation/navigation/openMyEvents';
import { STACKS_NAMES } from '@/foundation/navigation/routeNames';
import type { RootNavigation } from '@/foundation/navigation/types';
import {
  CLEAR_DEEP_LINK_DATA,
  HIDE_OVER_APP_LOADER,
  SHOW_OVER_APP_LOADER,
} from '@/foundation/store/actionTypes';
import type { RootState } from '@/foundation/store/types';
import { put, readStore, runAction, waitFor } from '@/foundation/store/waitFor';
import { errors, login } from '@/foundation/texts';
import { showToast } from '@/foundation/toast';
import { loginTrackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackEvent, updateTrackingGroupAndUserProperties } from '@/foundation/tracking/tracking';
import { isSameId } from '@/foundation/utilities/isSameId';
import { pictures } from '@/platform/pictures';

export type EventEntry = {
  eventGroupId: number | string;
  event: Event;
  navigation: RootNavigation;
  /** The device holds the event: it shows at once, and the rest happens behind it. */
  canShowEventFromStore?: boolean;
  /** Only a clear no makes this a new login. */
  isSilentSignIn?: boolean;
};

/** Whoever goes to another event than the one that a link named has given that one up. */
function* forgetOtherLink(event: Event) {
  const link = yield* readStore(getDeepLinkData);
  if (link && !isSameId(link.eventId, event.id)) yield put({ type: CLEAR_DEEP_LINK_DATA });
}

/** A link to a private event leads people there who don't find it in their lists. */
function* refresh(event: Event) {
  const link = yield* readStore(getDeepLinkData);
  if (link?.isAssociationPrivateEvent) return event;
  const listed = yield* runAction(refreshEvent(event.id));
  if (!listed) throw new Error(`refreshEvent: can't find event with ${event.id}`);
  return listed;
}

/** A person who is new to the group finds their profile filled in as far as it is known. */
export function* createUserProfile(profile: AccountProfile) {
  yield put(resetEditProfileForm());
  yield put(autoFillEditProfileForm(profile));
}

/** So that they are there when the event's home and its splash want them. */
const fetchPictures = ({ headerLogoUrl, coverPhotoUrl, splashScreenPhotoSet }: Event) =>
  Promise.allSettled(
    [headerLogoUrl, coverPhotoUrl, splashScreenPhotoSet?.large].map(
      (address) => address && pictures.prefetch(address),
    ),
  );

/** Gives the event as the server knows it now; nothing when it has no tabs. */
function* load(entry: EventEntry) {
  const { eventGroupId, event: chosen, canShowEventFromStore: isHeld, isSilentSignIn } = entry;
  const { profile, isNewUser } = yield* associateUserWithEventGroup(eventGroupId, isHeld);
  // Another group has begun with an empty store.
  if (!isHeld) yield put(updateEventDataAfterRefresh(chosen));
  yield* waitFor(attachUserToEvent, chosen.id);
  const event = yield* refresh(chosen);
  updateTrackingGroupAndUserProperties({ EventID: event.id, Event: event.name });
  if (!(yield* runAction(loadEventTabs(event)))) return undefined;
  yield* runAction(getVenueConfigAction(event.accountId ?? event['account-id'], event.id));
  fetchPictures(event);
  if (isNewUser) yield* createUserProfile(profile);
  if (isSilentSignIn === false) {
    trackEvent(loginTrackingActions.loginSuccess, trackingTypes.loginFlow, event, { eventGroupId });
  }
  const isPublic = event.privacy === 'PUBLIC';
  yield* runAction(loadPeople({ userId: profile.id, eventId: event.id, isPublic }));
  return event;
}

const isEntering =
  (event: Event) =>
  ({ eventData }: RootState) =>
    eventData.event.id === event.id && eventData.isEventPublished;

/** Read before anything changes: the way to another group, and the event's home, change it. */
const getStart =
  (event: Event) =>
  ({ appLoading, appSettings }: RootState) => ({
    isFirstVisit: !appSettings.visitedEvents[event.id],
    isAtList: appLoading.currentDrawerRouteName === STACKS_NAMES.events,
  });

/** Leads into an event, or refreshes the one that shows already. */
export function* goToEventFlow({ payload }: { payload: EventEntry }): Generator<unknown, void> {
  const { event, navigation, canShowEventFromStore: isHeld = false } = payload;
  const { isFirstVisit, isAtList } = yield* readStore(getStart(event));

  /** Tells the person why they are not in. An event that is unpublished has said so itself. */
  function* giveUp(text: string) {
    if (isHeld || !(yield* readStore(isEntering(event)))) return;
    showToast(text);
    yield put(clearEventData());
    if (!isAtList) openMyEvents(navigation); // their last event has gone, or the sign-in is done
  }

  try {
    if (isHeld) {
      yield* enterEvent({ navigation, event, isHeld, isFirstVisit });
    } else {
      yield put({ type: SHOW_OVER_APP_LOADER });
      yield put(clearEventData());
      yield put(updateEventDataAfterRefresh(event));
      yield* forgetOtherLink(event);
    }
    const loaded = yield* load(payload);
    if (!loaded) yield* giveUp(errors.eventDataLoadError);
    else if (!isHeld) yield* enterEvent({ navigation, event: loaded, isHeld, isFirstVisit });
  } catch (error) {
    onError({ error, msg: 'goToEventFlow' });
    yield* giveUp(login.loginToEventFailed);
  } finally {
    yield put({ type: HIDE_OVER_APP_LOADER });
  }
}
