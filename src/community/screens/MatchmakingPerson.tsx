import { PlainScreen } from '@/components/screen/PlainScreen';
import type { OfScreen } from '@/foundation/navigation/types';
import { attendeePageStrings } from '@/foundation/texts';

export const MatchmakingPerson = ({ navigation }: OfScreen) => (
  <PlainScreen title={attendeePageStrings.summary} onBack={navigation.goBack} />
);
