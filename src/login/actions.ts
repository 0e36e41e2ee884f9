import type { DeepLinkQuery } from '@/foundation/deepLink/types';
import type { RootNavigation } from '@/foundation/navigation/types';
import * as types from '@/foundation/store/actionTypes';
import type { VerificationType } from '@/login/types';

type Verification = {
  email: string;
  verificationType: VerificationType;
  ticketId?: string;
  navigation: RootNavigation;
};

// Each of these starts a flow, which replaces the one that an earlier call of the same name started.

export const verifyProcess = (payload: Verification) => ({ type: types.VERIFY_USER, payload });

/** `DLParams` is what stands behind the "?" of a link. */
export const completeVerify = (DLParams: DeepLinkQuery, navigation: RootNavigation) => ({
  type: types.COMPLETE_VERIFY_USER,
  payload: { DLParams, navigation },
});

export const handleGoToEventDeepLink = (
  navigation: RootNavigation,
  currentRoute: string | undefined,
  linkData: DeepLinkQuery,
) => ({
  type: types.HANDLE_GO_TO_EVENT_DEEP_LINK,
  payload: { navigation, currentRoute, linkData },
});

export const toggleVerificationTokenValidity = (isInvalidVerificationToken: boolean) => ({
  type: types.TOGGLE_VERIFICATION_TOKEN_VALIDITY,
  isInvalidVerificationToken,
});

export const setPrimaryEmail = (email: string) => ({ type: types.SET_PRIMARY_EMAIL, email });

export const setTicketNumber = (ticketNumber: string) => ({
  type: types.SET_TICKET_NUMBER,
  ticketNumber,
});
