import { isCancel } from 'axios';
import { isConnectionFailure } from '@/foundation/errors/connectionFailure';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { sendLog } from '@/foundation/logging/clientLog';
import * as types from '@/foundation/store/actionTypes';
import { getStore } from '@/foundation/store/storeHandle';
import type { ActionType, SignalType, StoreAction } from '@/foundation/store/types';
import { errors } from '@/foundation/texts';
import { showToast } from '@/foundation/toast';
import { recordJSErrorWithCrashlytics } from '@/foundation/tracking/crashReporting';
import { isSameId } from '@/foundation/utilities/isSameId';

/**
 * The caller's failure action, dispatched with `payload`. Like `customAction` it doesn't come when
 * the event is unpublished: what must end in any case, such as a spinner, has to end elsewhere.
 */
type FailureAction =
  | { actionType?: SignalType; payload?: undefined }
  | {
      [Type in ActionType]: { actionType: Type; payload: StoreAction<Type>['payload'] };
    }[ActionType];

export type ErrorReport = FailureAction & {
  error?: unknown;
  /** One of ERROR_TYPES; a few callers have names of their own. */
  errorType?: string;
  customAction?: () => void;
  /** For the client log. */
  msg?: string;
  /** The person has done something and waits for it: they also hear of a lost connection. */
  isAwaited?: boolean;
};

type Failure = {
  status?: number;
  response?: { status?: number; data?: unknown };
  config?: { url?: string; params?: unknown; data?: unknown };
};

const LOGGED: string[] = [
  ERROR_TYPES.generalError,
  ERROR_TYPES.uploadToCloudinaryFailed,
  ERROR_TYPES.venueProfileDetailsUpdateFailed,
  ERROR_TYPES.timelineCommandError,
];

const SILENT: string[] = [
  ERROR_TYPES.chatApiError,
  ERROR_TYPES.chatGetStreamError,
  ERROR_TYPES.generalError,
  ERROR_TYPES.androidStoreReferrerParsing,
  ERROR_TYPES.androidStoreReferrer,
  ERROR_TYPES.dynalinkError,
  ERROR_TYPES.saveProfileFailedForNewUser,
  ERROR_TYPES.launchDarklyIdentify,
];

const asFailure = (error: unknown): Failure =>
  typeof error === 'object' && error !== null ? error : {};

const isAccessFailure = ({ status }: Failure) => status === 401 || status === 403;

const isExpiredGrant = ({ response }: Failure) =>
  response?.status === 400 &&
  (response.data as { error?: string } | undefined)?.error === 'invalid_grant';

/** The event that a failed call was about, by its path, its query or its body. */
function eventOf({ config: { url, params, data } = {} }: Failure) {
  const said = JSON.stringify([url, params, data]);
  return said.match(/(?:\/events?\/|\/community\/|eventId\W+)(\d+)/)?.[1];
}

export function isUnpublishedEvent(error: unknown) {
  const failure = asFailure(error);
  const { status, data } = failure.response ?? {};
  const isGone = status === 404 && data === 'Request failed with status code 404';
  return (status === 400 && data === 'event not published') || (isGone && !!eventOf(failure));
}

/** What a call says of another event is no news about the open one. */
function isOpenEventUnpublished(failure: Failure) {
  if (!isUnpublishedEvent(failure)) return false;
  const id = eventOf(failure);
  return id === undefined || isSameId(id, getStore()?.getState().eventData.event.id);
}

const textFor = (errorType: string) =>
  (errors as Record<string, string>)[errorType] ?? errors.generalError;

const dispatch = (action: StoreAction) => getStore()?.dispatch(action);

/** Where every failure of a request, flow or screen ends up. */
export function onError({
  error,
  errorType = ERROR_TYPES.generalError,
  actionType,
  payload,
  customAction,
  msg,
  isAwaited = false,
}: ErrorReport) {
  if (isCancel(error)) return; // nobody waits for it any more
  const failure = asFailure(error);
  const expiredGrant = isExpiredGrant(failure);

  if (!isAccessFailure(failure) && !isConnectionFailure(failure)) {
    recordJSErrorWithCrashlytics(error, { errorType }, errorType);
  }
  if (LOGGED.includes(errorType) || expiredGrant) sendLog({ msg: msg ?? errorType, error });
  if (expiredGrant) {
    dispatch({
      type: types.TOGGLE_VERIFICATION_TOKEN_VALIDITY,
      payload: { isInvalidVerificationToken: true },
    });
  }
  if (isOpenEventUnpublished(failure)) {
    dispatch({ type: types.TOGGLE_EVENT_PUBLISH, payload: { isEventPublished: false } });
    return;
  }
  const isHeard = isAwaited || !isConnectionFailure(failure);
  if (errorType && !SILENT.includes(errorType) && isHeard) {
    showToast(textFor(errorType));
  }
  if (actionType) dispatch({ type: actionType, payload } as StoreAction);
  customAction?.();
}
