import { LinkVesk } from '@/components/buttons/LinkVesk';
import { followRedirect } from '@/foundation/navigation/followRedirect';
import type { OfRoute } from '@/foundation/navigation/types';
import { editProfile } from '@/foundation/texts';

type Props = OfRoute<'EditProfile'>;

/** Leads on from a profile editor: where its opener said, else to the person's own profile. */
export function leaveProfile({ navigation, route }: Props) {
  followRedirect(navigation, route.params?.redirectTo);
  route.params?.submitCallback?.();
}

/** For whoever the editor keeps from where they were going, when a profile can't be loaded or saved. */
export function SkipProfile({ navigation, route }: Props) {
  if (!route.params?.redirectTo) return null;
  return <LinkVesk text={editProfile.skip} onPress={() => leaveProfile({ navigation, route })} />;
}
