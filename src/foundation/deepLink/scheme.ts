const SCHEME = 'tarvolo://';

/** The app's own link scheme, and a sample of each kind of link. */
export const scheme = {
  scheme: SCHEME,
  schemeToJoin: `${SCHEME}?email=anna@example.com&type=join`,
  schemeToVerifyUser: `${SCHEME}?token=${'x'.repeat(49)}&userId&type=verifyUser`,
  schemeToEditProfile: `${SCHEME}?email=anna@example.com&type=edit`,
  schemeToHome: `${SCHEME}?email=anna@example.com&type=home`,
  schemeToEvent: `${SCHEME}?email=anna@example.com&type=event&eventId=1`,
  schemeToLogin: `${SCHEME}?email=anna@example.com&type=eventGroupLogin&eventGroupId=1`,
  schemeToAppLevelLogin: `${SCHEME}?type=appLevelLogin`,
};
