import { getCurrentEventGroupId } from '@/api/credentials';
import type { Event } from '@/api/records/events';
import { loadPeople } from '@/community/actions';
import { askForEvent } from '@/events/services/askForEvent';
import { createUserProfile, type Member } from '@/events/services/associateUserWithEventGroup';
import { enterEvent, stayOut } from '@/events/services/enterEvent';
import { holdEvent } from '@/events/services/holdEvent';
import { refreshHeldEvent } from '@/events/services/refreshHeldEvent';
import { networkValidator } from '@/foundation/connection/connectivity';
import { getDeepLinkData } from '@/foundation/deepLink/selectors';
import { isUnpublishedEvent, onError } from '@/foundation/errors/onError';
import { getCurrentEventId } from '@/foundation/event/selectors';
import type { RootNavigation } from '@/foundation/navigation/types';
import {
  CLEAR_DEEP_LINK_DATA,
  HIDE_OVER_APP_LOADER,
  SHOW_OVER_APP_LOADER,
} from '@/foundation/store/actionTypes';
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

/** What follows once the store has the event as the server knows it. */
function* settleIn(entry: EventEntry, { event, member }: { event: Event; member: Member }) {
  const { eventGroupId, isSilentSignIn } = entry;
  updateTrackingGroupAndUserProperties({ EventID: event.id, Event: event.name });
  fetchPictures(event);
  if (member.isNewUser) yield* createUserProfile(member.profile);
  if (isSilentSignIn === false) {
    trackEvent(loginTrackingActions.loginSuccess, trackingTypes.loginFlow, event, { eventGroupId });
  }
  const isPublic = event.privacy === 'PUBLIC';
  yield* runAction(loadPeople({ userId: member.profile.id, eventId: event.id, isPublic }));
}

/** Shows it at once. The rest happens behind it, in the group in which it was entered. */
function* goToHeldEvent(entry: EventEntry, eventGroupId: string) {
  const { event, navigation, canShowEventFromStore: isAtStart = false } = entry;
  try {
    yield* enterEvent({ navigation, event, isAtStart, isFirstVisit: yield* isNew(event) });
    if (!(yield* waitFor(networkValidator))) return;
    const fresh = yield* refreshHeldEvent(eventGroupId, event, isAtStart);
    if (fresh) yield* settleIn(entry, fresh);
  } catch (error) {
    onError({ error, msg: 'goToEventFlow' });
  }
}

/** Asks first. The held event gives way only when all has come that the other one needs. */
function* goToOtherEvent(entry: EventEntry) {
  const { eventGroupId, navigation } = entry;
  try {
    yield put({ type: SHOW_OVER_APP_LOADER });
    const answers = yield* askForEvent(eventGroupId, entry.event);
    if (!answers) return yield* stayOut(navigation, errors.eventDataLoadError);
    const isFirstVisit = yield* isNew(answers.event); // its home may say otherwise in a moment
    yield* runAction(holdEvent(answers));
    yield* settleIn(entry, answers);
    yield* enterEvent({ navigation, event: answers.event, isFirstVisit });
  } catch (error) {
    // Reported, it would count for the held event.
    if (isUnpublishedEvent(error)) return yield* stayOut(navigation, errors.eventIsUnpublished);
    onError({ error, msg: 'goToEventFlow' });
    yield* stayOut(navigation, login.loginToEventFailed);
  }
}

/** Leads into an event. */
export function* goToEventFlow({ payload }: { payload: EventEntry }): Generator<unknown, void> {
  try {
    yield* forgetOtherLink(payload.event);
    const isHeld = (yield* readStore(getCurrentEventId)) === payload.event.id;
    const heldIn = isHeld && (yield* waitFor(getCurrentEventGroupId));
    yield* heldIn ? goToHeldEvent(payload, heldIn) : goToOtherEvent(payload);
  } finally {
    yield put({ type: HIDE_OVER_APP_LOADER });
  }
}
