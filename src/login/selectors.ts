import type { RootState } from '@/foundation/store/types';

/** No longer so once the sign-in of another address has been sent off. */
export const isSignedInSelector = (state: RootState) =>
  Boolean(state.userProfile.userProfileData?.primaryEmail);
