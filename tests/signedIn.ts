/*
 * Registers a beforeEach that stores Anna's credentials, and returns helpers to bring in a second
 * person and count calls. signedIn therefore has to be called while tests are being declared, not
 * inside one.
 */
import type { localPlatform } from 'tests/localPlatform';
import { updateConnectionInstance } from '@/api/clients';
import {
  addToEventGroupLoginCreds,
  saveVerificationTokens,
  setCurrentEmail,
  setCurrentEventGroupId,
  signInAs,
} from '@/api/credentials';

export const ANNA = 'anna@example.com';
export const PROFILE = '/api/v2/userProfile';
export const TOKENS = `${PROFILE}/oauth/token`;

/** Before each test: Anna is signed in and in an event group, and nothing is counted yet. */
export function signedIn(platform: ReturnType<typeof localPlatform>) {
  beforeEach(async () => {
    const { device, group } = await platform.signIn(ANNA);
    await saveVerificationTokens(device, ANNA);
    await setCurrentEmail(ANNA);
    await addToEventGroupLoginCreds(group, ANNA, null, 7);
    await setCurrentEventGroupId(7);
    updateConnectionInstance(group.access_token);
    // Comes last, so that calls made while signing in are not in the counts a test reads.
    await platform.lever('DELETE /_test/calls');
  });

  const countOf = async (method: string, path: string): Promise<number> => {
    // The path may hold a query of its own, so it is encoded: "?grant_type=refresh_token" travels
    // as "%3Fgrant_type%3Drefresh_token" and stays part of the path parameter.
    const { body } = await platform.lever(
      `GET /_test/calls?method=${method}&path=${encodeURIComponent(path)}`,
    );
    return body.count;
  };

  /** Somebody else signs in on this device, and to the same group. */
  async function signInNext() {
    const email = 'priya@example.com';
    const { device, group } = await platform.signIn(email);
    // The counts aren't cleared in this flow, unlike in the set-up, so compare against a count
    // read after it.
    await signInAs(email, device);
    await addToEventGroupLoginCreds(group, email, null, 7);
    await setCurrentEventGroupId(7);
  }
  return {
    signInNext,
    countOf,
    countRefreshes: () => countOf('POST', `${TOKENS}?grant_type=refresh_token`),
  };
}
