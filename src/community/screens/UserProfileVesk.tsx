import { PlainScreen } from '@/components/screen/PlainScreen';
import { ScreenWithCustomHardwareBack } from '@/components/screen/ScreenWithCustomHardwareBack';
import type { OfScreen } from '@/foundation/navigation/types';
import { sideMenu } from '@/foundation/texts';

/** Outside an event, `goBack` leads into the open one. */
export const UserProfileVesk = ({
  navigation,
  goBack = navigation.goBack,
}: OfScreen & { goBack?: () => void }) => (
  <ScreenWithCustomHardwareBack onBackPress={() => goBack()}>
    <PlainScreen title={sideMenu.myProfile} onBack={goBack} />
  </ScreenWithCustomHardwareBack>
);
