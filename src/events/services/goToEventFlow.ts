import type { Event } from '@/api/records/events';
import { setHeldEventGroup } from '@/events/actions';
import { askForEvent, holdEvent, refreshOpenEvent } from '@/events/services/askForEvent';
import { createUserProfile } from '@/events/services/associateUserWithEventGroup';
import { enterEvent, stayOut } from '@/events/services/enterEvent';
import { getDeepLinkData } from '@/foundation/deepLink/selectors';
import { isUnpublishedEvent, onError } from '@/foundation/errors/onError';
import type { RootNavigation } from '@/foundation/navigation/types';
import {
  CLEAR_DEEP_LINK_DATA,
  HIDE_OVER_APP_LOADER,
  SHOW_OVER_APP_LOADER,
} from '@/foundation/store/actionTypes';
import type { RootState } from '@/foundation/store/types';
import { put, readStore, runAction, waitFor } from '@/foundation/store/waitFor';
import { errors, login } from '@/foundation/texts';
import { loginTrackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackEvent, updateTrackingGroupAndUserProperties } from '@/foundation/tracking/tracking';
import { isSameId } from '@/foundation/utilities/isSameId';
import { pictures } from '@/platform/pictures';

export type EventEntry = {
  eventGroupId: number | string;
  event: Event;
  navigation: RootNavigation;
  /** Nobody chose the event: it is that of the last run, and the person stays where they were. */
  canShowEventFromStore?: boolean;
  /** Only a clear no makes this a new login. */
  isSilentSignIn?: boolean;
};

/** Whoever goes to another event than the one that a link named has given that one up. */
function* forgetOtherLink(event: Event) {
  const link = yield* readStore(getDeepLinkData);
  if (link && !isSameId(link.eventId, event.id)) yield put({ type: CLEAR_DEEP_LINK_DATA });
}

const isNew = ({ id }: Event) => readStore(({ appSettings }) => !appSettings.visitedEvents[id]);

/** So that they are there when the event's home and its splash want them. */
const fetchPictures = ({ headerLogoUrl, coverPhotoUrl, splashScreenPhotoSet }: Event) =>
  Promise.allSettled(
    [headerLogoUrl, coverPhotoUrl, splashScreenPhotoSet?.large].map(
      (address) => address && pictures.prefetch(address),
    ),
  );

function settleIn({ eventGroupId, isSilentSignIn }: EventEntry, event: Event) {
  updateTrackingGroupAndUserProperties({ EventID: event.id, Event: event.name });
  fetchPictures(event);
  if (isSilentSignIn === false) {
    trackEvent(loginTrackingActions.loginSuccess, trackingTypes.loginFlow, event, { eventGroupId });
  }
}

/** Shows it at once, and brings it up to date behind its screens. */
function* goToHeldEvent(entry: EventEntry) {
  const { event, navigation, canShowEventFromStore: isAtStart = false } = entry;
  yield put(setHeldEventGroup(entry.eventGroupId)); // an older version didn't note it
  yield* enterEvent({ navigation, event, isAtStart, isFirstVisit: yield* isNew(event) });
  settleIn(entry, event);
  yield* runAction(refreshOpenEvent({}, isAtStart));
}

/** Asks first. The held event gives way only when all has come that the other one can't open without. */
function* goToOtherEvent(entry: EventEntry) {
  const { eventGroupId, navigation } = entry;
  yield put({ type: SHOW_OVER_APP_LOADER });
  const isPrivate = Boolean((yield* readStore(getDeepLinkData))?.isAssociationPrivateEvent);
  const answers = yield* waitFor(askForEvent, eventGroupId, entry.event, isPrivate);
  if (!answers) return yield* stayOut(navigation, errors.eventDataLoadError);
  const { event, member } = answers;
  const isFirstVisit = yield* isNew(event); // its home may say otherwise in a moment
  yield* runAction(holdEvent(answers));
  settleIn(entry, event);
  if (member?.isNewUser) yield* runAction(createUserProfile(member.profile));
  yield* enterEvent({ navigation, event, isFirstVisit });
  yield* runAction(refreshOpenEvent(answers));
}

/** An event of two groups opens in the one in which it was chosen. */
const isHeld = ({ eventData }: RootState, { event, eventGroupId }: EventEntry) =>
  eventData.currentEventId === event.id &&
  (!eventData.eventGroupId || isSameId(eventData.eventGroupId, eventGroupId));

/** Leads into an event. */
export function* goToEventFlow({ payload }: { payload: EventEntry }): Generator<unknown, void> {
  const { navigation, event } = payload;
  try {
    yield* forgetOtherLink(event);
    const isOpen = yield* readStore((state) => isHeld(state, payload));
    yield* isOpen ? goToHeldEvent(payload) : goToOtherEvent(payload);
  } catch (error) {
    // Reported, it would count for the held event.
    if (isUnpublishedEvent(error)) return yield* stayOut(navigation, errors.eventIsUnpublished);
    onError({ error, msg: 'goToEventFlow' });
    yield* stayOut(navigation, login.loginToEventFailed);
  } finally {
    yield put({ type: HIDE_OVER_APP_LOADER });
  }
}
