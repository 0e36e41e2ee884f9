/*
 * Gives the token that goes into web page addresses, from the profile state if it is there, and
 * otherwise from the server, storing the answer for later calls.
 */
import { getEmailAuthToken } from '@/api/endpoints/profiles';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import { SET_EMAIL_MAGIC_LINK_TOKEN } from '@/foundation/store/actionTypes';
import type { AsyncAction } from '@/foundation/store/types';

/** By which the platform's web pages know the person. It is asked for once. */
export const getEventAuthenticatedAccessToken =
  (): AsyncAction<Promise<string | undefined>> => async (dispatch, getState) => {
    const known = getState().userProfile.emailMagicLinkToken;
    if (known) return known;
    try {
      const emailMagicLinkToken = await getEmailAuthToken();
      dispatch({ type: SET_EMAIL_MAGIC_LINK_TOKEN, payload: { emailMagicLinkToken } });
      return emailMagicLinkToken;
    } catch (error) {
      // Reported and not thrown, so getVideo goes on without a token. Nothing is stored, and the
      // next call asks again.
      onError({
        error,
        errorType: ERROR_TYPES.generalErrorOnAction,
        msg: 'get_event_auth_access_token',
      });
      return undefined;
    }
  };
