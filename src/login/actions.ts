/*
 * Holds the actions of the sign-in. Most are plain objects that carry a payload to reducers or
 * flows. Some take the navigation object along, since a flow has no hook to get it from and must
 * lead the person on by itself. The one thunk at the end asks the server for event groups, stores
 * them and also hands them to its caller.
 */
import { getAssociatedSpaceAndEvents } from '@/api/endpoints/eventGroups';
import type { EventGroup } from '@/api/records/eventGroups';
import type { DeepLinkQuery } from '@/foundation/deepLink/types';
import { onError } from '@/foundation/errors/onError';
import type { RootNavigation } from '@/foundation/navigation/types';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction, StoreAction } from '@/foundation/store/types';
import type { Verification } from '@/login/types';

// Each of these starts a flow, which replaces the one that an earlier call of the same name started.

export const verifyProcess = (payload: Verification): StoreAction => ({
  type: types.VERIFY_USER,
  payload,
});

/** `DLParams` is what stands behind the "?" of a link. */
export const completeVerify = (
  DLParams: DeepLinkQuery,
  navigation: RootNavigation,
  mayReplace?: boolean,
): StoreAction => ({
  type: types.COMPLETE_VERIFY_USER,
  payload: { DLParams, navigation, mayReplace },
});

/**
 * The current route goes along so that the flow can tell whether the login page is open already,
 * and then leave it as it is.
 */
export const handleGoToEventDeepLink = (
  navigation: RootNavigation,
  currentRoute: string | undefined,
  linkData: DeepLinkQuery,
): StoreAction => ({
  type: types.HANDLE_GO_TO_EVENT_DEEP_LINK,
  payload: { navigation, currentRoute, linkData },
});

export const toggleVerificationTokenValidity = (
  isInvalidVerificationToken: boolean,
): StoreAction => ({
  type: types.TOGGLE_VERIFICATION_TOKEN_VALIDITY,
  payload: { isInvalidVerificationToken },
});

export const clearTicketLoginFailed = (): StoreAction => ({
  type: types.CLEAR_TICKET_LOGIN_MISSMATCH,
});

/**
 * The address itself is the payload, not an object around it.
 */
export const setPrimaryEmail = (email: string): StoreAction => ({
  type: types.SET_PRIMARY_EMAIL,
  payload: email,
});

export const setTicketNumber = (ticketNumber: string): StoreAction => ({
  type: types.SET_TICKET_NUMBER,
  payload: ticketNumber,
});

/** Fetches the person's event groups anew. Nothing comes back when that fails. */
export const getMyEventsData =
  (): AsyncAction<Promise<EventGroup[] | undefined>> => async (dispatch) => {
    try {
      const eventGroups = await getAssociatedSpaceAndEvents();
      // The store is filled before the caller gets the groups, so whoever awaits this can read
      // them from either place.
      dispatch({ type: types.GET_EVENT_GROUPS_ONLINE, payload: { eventGroups } });
      return eventGroups;
    } catch (error) {
      // The error ends here: the promise resolves all the same, so a caller must check for
      // undefined rather than catch.
      onError({
        error,
        msg: 'Mobile unknown errors getMyEventsData ==> Error thrown when tried to get associated space and event',
      });
      return undefined;
    }
  };
