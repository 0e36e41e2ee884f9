import { PlainScreen } from '@/components/screen/PlainScreen';
import { ScreenWithCustomHardwareBack } from '@/components/screen/ScreenWithCustomHardwareBack';
import { leaveToPreviousStack } from '@/foundation/navigation/previousStack';
import { settings } from '@/foundation/texts';

export const Settings = () => (
  <ScreenWithCustomHardwareBack onBackPress={leaveToPreviousStack}>
    <PlainScreen title={settings.settings} />
  </ScreenWithCustomHardwareBack>
);
