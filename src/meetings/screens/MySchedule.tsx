import { PlainScreen } from '@/components/screen/PlainScreen';
import type { OfScreen } from '@/foundation/navigation/types';
import { mySchedule } from '@/foundation/texts';

export const MySchedule = ({ navigation }: OfScreen) => (
  <PlainScreen title={mySchedule.headerTitle} onBack={navigation.goBack} />
);
