import { PlainScreen } from '@/components/screen/PlainScreen';
import type { OfScreen } from '@/foundation/navigation/types';
import { meetingSettings } from '@/foundation/texts';

export const MeetingsSettingsScreen = ({ navigation }: OfScreen) => (
  <PlainScreen title={meetingSettings.settingsTitle} onBack={navigation.goBack} />
);
