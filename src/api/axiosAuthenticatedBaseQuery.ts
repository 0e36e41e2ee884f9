/*
 * Sends a query with the stored token of the current login and turns each outcome into data or an
 * error, as RTK Query expects, instead of throwing. A 401 leads through renewed to one more
 * attempt with another token. Storage is the meeting point with other callers: a token that
 * changed there since the first attempt is used without a new refresh.
 */
import type { BaseQueryFn } from '@reduxjs/toolkit/query/react';
import type { RawAxiosRequestHeaders } from 'axios';
import { instance } from '@/api/clients';
import { getCurrentLogin, getEventGroupTokensFromStorage } from '@/api/credentials';
import { statusOf } from '@/api/failures';
import { refreshTokenRequest } from '@/api/tokenRefresh';
import type { EventGroupLogin } from '@/api/types';
import { errors } from '@/foundation/texts';

export type Query = {
  /**
   * Put straight behind baseUrl, with no slash added between them.
   */
  url: string;
  method?: string;
  data?: unknown;
  params?: object;
  headers?: RawAxiosRequestHeaders;
};

export type QueryFailure = {
  /** Of the answer, if there was one. */
  status?: number;
  /**
   * The error's message, or a general text; the server's body is not copied here.
   */
  data: string;
  originalError: unknown;
};

/**
 * Throws, so that a missing login takes the same way out as a failed call.
 */
const checked = (login?: EventGroupLogin) => {
  if (!login) throw new Error('There is no login to this event group');
  return login;
};

/** The same login with another token: from a refresh that somebody else had, or from a new one. */
async function renewed({ eventGroupId, access_token }: EventGroupLogin) {
  const read = async () => checked(await getEventGroupTokensFromStorage(eventGroupId));
  const stored = await read();
  // A stored token that differs from the refused one means that somebody has refreshed meanwhile.
  // Without this check, a late 401 would start a second refresh.
  if (stored.access_token !== access_token) return stored;
  await refreshTokenRequest(eventGroupId);
  // The new token is taken from storage, not from what the refresh returns.
  return read();
}

/** How the cached services ask the server: in the name of the person in the event group. */
export const axiosAuthenticatedBaseQuery =
  ({ baseUrl = '' } = {}): BaseQueryFn<Query, unknown, QueryFailure> =>
  async ({ url, method, data, params, headers }) => {
    // Authorization comes last, so it replaces one that the query brought along.
    const send = ({ access_token }: EventGroupLogin) =>
      instance.request({
        url: baseUrl + url,
        method,
        data,
        params,
        headers: { ...headers, Authorization: `Bearer ${access_token}` },
      });
    const sendAs = async (login: EventGroupLogin) => {
      try {
        return await send(login);
      } catch (failure) {
        if (statusOf(failure) !== 401) throw failure;
        // This second attempt is outside the try, so another 401 goes to the caller and cannot
        // start a loop.
        return send(await renewed(login));
      }
    };

    let login: EventGroupLogin | undefined;
    try {
      // Kept apart from the sending, so a failure to read the login gets the general text and no
      // status.
      login = await getCurrentLogin();
    } catch (originalError) {
      return { error: { data: errors.generalError, originalError } };
    }
    try {
      return { data: (await sendAs(checked(login))).data };
    } catch (originalError) {
      const text = (originalError as Error).message || errors.generalError;
      return { error: { status: statusOf(originalError), data: text, originalError } };
    }
  };
