import { PlainScreen } from '@/components/screen/PlainScreen';
import type { OfScreen } from '@/foundation/navigation/types';
import { sideMenu } from '@/foundation/texts';

/** Outside an event, `goBack` leads into the open one. */
export const UserProfileVesk = ({ navigation, goBack }: OfScreen & { goBack?: () => void }) => (
  <PlainScreen title={sideMenu.myProfile} onBack={goBack ?? navigation.goBack} />
);
