/*
 * Reads from the store whether somebody is signed in, and which address they submitted.
 */
import type { RootState } from '@/foundation/store/types';

/**
 * An empty address counts as signed out, like a missing profile.
 */
export const isSignedInSelector = (state: RootState) =>
  Boolean(state.userProfile.userProfileData?.primaryEmail);

export const submittedEmailSelector = ({ appLevelLogin }: RootState) =>
  appLevelLogin.submittedEmail;
