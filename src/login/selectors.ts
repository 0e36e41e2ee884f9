import type { RootState } from '@/foundation/store/types';
import { sanitizeEmail } from '@/login/checks';

export const isSignedInSelector = (state: RootState) =>
  Boolean(state.userProfile.userProfileData?.primaryEmail);

/** An earlier version only kept what stands in the field. */
export const submittedEmailSelector = ({ appLevelLogin }: RootState) =>
  appLevelLogin.submittedEmail ?? sanitizeEmail(appLevelLogin.appLevelEmail);
