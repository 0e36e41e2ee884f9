import { PlainScreen } from '@/components/screen/PlainScreen';
import type { OfScreen } from '@/foundation/navigation/types';
import { meetingSettings } from '@/foundation/texts';

export const MeetingsAvailabilityScreen = ({ navigation }: OfScreen) => (
  <PlainScreen title={meetingSettings.availabilityTitle} onBack={navigation.goBack} />
);
