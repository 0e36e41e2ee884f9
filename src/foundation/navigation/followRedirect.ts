import { returnToStack } from '@/foundation/navigation/goBack';
import type { Redirect } from '@/foundation/navigation/routes';
import type { RootNavigation } from '@/foundation/navigation/types';

const OWN_PROFILE: Redirect = { navigator: 'MainStack', screen: 'UserProfile' };

/** Leads out of a profile editor: where its opener said, else to the person's own profile. */
export function followRedirect(navigation: RootNavigation, to: Redirect = OWN_PROFILE) {
  const merge = to === OWN_PROFILE; // opened from the side menu, it still has its cross
  if (to.navigator) navigation.navigate(to.navigator, { screen: to.screen, pop: true, merge });
  else returnToStack(navigation, to.screen);
}
