import { getCurrentEventGroupId } from '@/api/credentials';
import { getWLEventsByGroupId } from '@/api/endpoints/eventGroups';
import { getEventById } from '@/api/endpoints/events';
import { statusOf } from '@/api/failures';
import type { EventGroup } from '@/api/records/eventGroups';
import type { Event } from '@/api/records/events';
import { hideVerifySpinner } from '@/events/actions';
import { maybe } from '@/events/services/askForEvent';
import { isBackInPlace, stayOut } from '@/events/services/enterEvent';
import {
  findById,
  findEvent,
  findOnlyEvent,
  findUpcomingEvent,
  groupWithOnlyPublicEvents,
} from '@/events/services/findEvents';
import { goToEventFlow } from '@/events/services/goToEventFlow';
import { openMyEvents } from '@/events/services/openMyEvents';
import { type Asked, showEventList } from '@/events/services/showEventList';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';
import { getDeepLinkData, hasPushSelector } from '@/foundation/deepLink/selectors';
import { mayComeLater } from '@/foundation/errors/connectionFailure';
import { claimDeviceFor } from '@/foundation/identity/deviceIdentity';
import { sendLog } from '@/foundation/logging/clientLog';
import { goToLogin } from '@/foundation/navigation/goToLogin';
import { EVENTS_STACK_SCREENS_NAMES } from '@/foundation/navigation/routeNames';
import { getCurrentEmail } from '@/foundation/storage/credentialItems';
import * as types from '@/foundation/store/actionTypes';
import type { RootState, StoreAction } from '@/foundation/store/types';
import { put, readStore, runAction, waitFor } from '@/foundation/store/waitFor';
import { errors, login } from '@/foundation/texts';
import { showToast } from '@/foundation/toast';
import { isSameId } from '@/foundation/utilities/isSameId';
import { getMyEventsData } from '@/login/actions';
import { openNoAssociatedEventDeepLinkPopup } from '@/login/popups/actions';

type Id = number | string;
type Steps = Generator<unknown, void>;

/** Milliseconds after its end for which an event still is what a person wants to see. */
const AFTERWARDS = 48 * 60 * 60 * 1000;

const enter = (asked: Asked, eventGroupId: Id, event: Event, canShowEventFromStore = false) =>
  goToEventFlow({ payload: { ...asked, eventGroupId, event, canShowEventFromStore } });

/**
 * The person's groups, the last of which has their latest profile; in an organiser's own app also its
 * group with the events that everybody may enter; and the one event that can be meant. Nothing when
 * an answer is lost.
 */
function* fetchGroups() {
  const groups = yield* runAction(getMyEventsData());
  const data = groups?.at(-1)?.userProfile;
  if (data) yield put({ type: types.USER_PROFILE_ONLINE, payload: { data } });
  const open = WhiteLabelConfig.isWL ? yield* waitFor(() => maybe(getWLEventsByGroupId())) : [];
  if (!groups || !open) return {};
  const openGroup = groupWithOnlyPublicEvents(open).at(0);
  return { groups, openGroup, only: findOnlyEvent(groups, openGroup) };
}

/** Leads to a private event where it is the person's own, and else says that it isn't. */
function* followPrivateLink(
  asked: Asked,
  [eventGroupId, eventId]: [Id, Id],
  groups: EventGroup[],
  openGroup?: EventGroup,
): Steps {
  const found =
    findById(groups, eventGroupId, eventId) ??
    findById(openGroup ? [openGroup] : [], eventGroupId, eventId) ??
    findEvent(groups, eventGroupId, eventId);
  if (found) return yield* enter(asked, eventGroupId, found);
  const event = yield* waitFor(getEventById, eventId);
  yield put({ type: types.CLEAR_DEEP_LINK_DATA }); // it would say so at each start
  const email = yield* waitFor(getCurrentEmail);
  const explain = () => openNoAssociatedEventDeepLinkPopup(asked.navigation, event, email);
  if (!WhiteLabelConfig.isWL) explain();
  yield* showEventList(asked, explain);
}

/** Leads to the event of the last run, or to the group's next one when that is long over. */
function* returnToHeldEvent(
  asked: Asked,
  heldEvent: Event,
  groupId: string | undefined,
  groups: EventGroup[] = [],
): Steps {
  if (!groupId) {
    const problem = "tried to go to an event, eventId isn't fit groupId";
    const msg = `Mobile #5 ==> Error thrown on goToMyEventsFlow - NOT DEEP LINK - ${problem}`;
    sendLog({ msg, currentEventId: heldEvent.id });
    goToLogin(asked.navigation);
    return;
  }
  const isLongOver = Date.now() > (heldEvent.endTimestamp ?? Number.POSITIVE_INFINITY) + AFTERWARDS;
  const next = isLongOver ? findUpcomingEvent(groups, groupId) : undefined;
  yield* enter(asked, groupId, next ?? heldEvent);
}

const LISTS: (string | undefined)[] = [
  EVENTS_STACK_SCREENS_NAMES.MY_EVENTS,
  EVENTS_STACK_SCREENS_NAMES.ORGANIZER_EVENTS,
];
const isAtList = ({ appLoading }: RootState) => LISTS.includes(appLoading.currentRoute);

/** A start leaves people where they were, but a list gives way to the only event to be meant. */
function* stayOrEnterOnlyEvent(asked: Asked): Steps {
  if (!(yield* readStore(isAtList))) return;
  const { only } = yield* fetchGroups();
  if (only && (yield* readStore(isAtList))) yield* enter(asked, only.groupId, only.event);
}

const getHeldEvent = ({ eventData: { currentEventId, event } }: RootState) =>
  currentEventId ? event : undefined;

/** Whoever went on as themselves has not taken up a link that was for somebody else. */
function* forgetLinkOfOther() {
  const { email } = (yield* readStore(getDeepLinkData)) ?? {};
  if (email && email !== (yield* waitFor(getCurrentEmail)))
    yield put({ type: types.CLEAR_DEEP_LINK_DATA });
}

function* findWay(asked: Asked): Steps {
  if (asked.isSilentSignIn) yield* forgetLinkOfOther();
  const link = yield* readStore(getDeepLinkData);
  const heldEvent = yield* readStore(getHeldEvent);
  const groupId = yield* waitFor(getCurrentEventGroupId);
  if (heldEvent && groupId && (!link || isSameId(link.eventId, heldEvent.id))) {
    return yield* enter(asked, groupId, heldEvent, true);
  }
  const isAtStart = asked.isSilentSignIn && !link && !heldEvent;
  if (isAtStart && (yield* readStore(isBackInPlace))) return yield* stayOrEnterOnlyEvent(asked);
  yield put({ type: types.SHOW_OVER_APP_LOADER });

  const { eventGroupId, eventId, isAssociationPrivateEvent } = link ?? {};
  const isPrivate = isAssociationPrivateEvent && !(yield* readStore(hasPushSelector));
  if (eventGroupId && eventId && !isPrivate) {
    return yield* enter(asked, eventGroupId, yield* waitFor(getEventById, eventId));
  }

  const { groups, openGroup, only } = yield* fetchGroups();
  if (groups?.length === 0 && !openGroup?.events.length) {
    const problem = 'no event groups & private association event';
    sendLog({ msg: `Mobile #2 ==> Error thrown when tried to verify - ${problem}` });
    goToLogin(asked.navigation);
    showToast(login.wrongApp, { duration: 4000 });
  } else if (eventGroupId && eventId) {
    if (!groups) throw new Error('The event groups could not be fetched');
    yield* followPrivateLink(asked, [eventGroupId, eventId], groups, openGroup);
  } else if (heldEvent) {
    yield* returnToHeldEvent(asked, heldEvent, groupId, groups);
  } else if (only) {
    yield* enter(asked, only.groupId, only.event);
  } else if (groups) {
    yield* showEventList(asked);
  } else {
    openMyEvents(asked.navigation); // which asks again, and lets the person do so
  }
}

/**
 * Chooses what somebody sees who has just signed in, comes back or follows a link: the event that
 * they most likely want, else a list. However it ends, nothing is left waiting.
 */
export function* goToMyEventsFlow({ payload }: StoreAction<'AUTHORIZE_TO_MY_EVENTS'>): Steps {
  const { navigation, params } = payload;
  try {
    claimDeviceFor(yield* readStore(({ typed }) => typed.author));
    const isSilentSignIn = params.callerContext === 'handleSilentSignIn';
    yield* findWay({ navigation, isSilentSignIn });
  } catch (error) {
    sendLog({ msg: 'goToMyEventsSaga', error });
    const isFromPush = yield* readStore(hasPushSelector);
    const link = yield* readStore(getDeepLinkData);
    if (!mayComeLater(error)) yield put({ type: types.CLEAR_DEEP_LINK_DATA });
    // A link that leads nowhere says nothing about the person's login.
    if (statusOf(error) !== 400 || link) {
      const reason = isFromPush ? errors.eventDataLoadError : login.loginFailed;
      return yield* stayOut(navigation, reason);
    }
    showToast(login.loginFailed);
    goToLogin(navigation);
  } finally {
    yield put(hideVerifySpinner());
    yield put({ type: types.HIDE_OVER_APP_LOADER });
  }
}
