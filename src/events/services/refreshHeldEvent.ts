import { attachUserToEvent } from '@/api/endpoints/eventGroups';
import { loadEventTabs } from '@/api/eventTabs';
import type { Event } from '@/api/records/events';
import { getVenueConfigAction, refreshEvent, setHeldEventGroup } from '@/events/actions';
import { associateUserWithEventGroup } from '@/events/services/associateUserWithEventGroup';
import { getDeepLinkData } from '@/foundation/deepLink/selectors';
import type { RootState } from '@/foundation/store/types';
import { put, readStore, runAction, waitFor } from '@/foundation/store/waitFor';
import { isSameId } from '@/foundation/utilities/isSameId';

const getSettingsGroup = (state: RootState) => state.eventGroupConfig.eventGroupId;

/**
 * Brings the event that shows up to date, answer by answer. Gives nothing when it has no tabs. At a
 * start the group's settings stay: new ones would draw the first screen all anew.
 */
export function* refreshHeldEvent(eventGroupId: number | string, held: Event, isAtStart: boolean) {
  yield put(setHeldEventGroup(eventGroupId));
  const isPrivate = (yield* readStore(getDeepLinkData))?.isAssociationPrivateEvent;
  const withSettings = !isAtStart || !isSameId(yield* readStore(getSettingsGroup), eventGroupId);
  const member = yield* associateUserWithEventGroup(eventGroupId, { withSettings });
  yield* waitFor(attachUserToEvent, held.id);
  const event = isPrivate ? held : yield* runAction(refreshEvent(held.id));
  if (!event) throw new Error(`refreshEvent: can't find event with ${held.id}`);
  if (!(yield* runAction(loadEventTabs(event)))) return undefined;
  yield* runAction(getVenueConfigAction(event.accountId ?? event['account-id'], event.id));
  return { event, member };
}
