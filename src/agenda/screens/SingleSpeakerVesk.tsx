import { PlainScreen } from '@/components/screen/PlainScreen';
import type { OfScreen } from '@/foundation/navigation/types';
import { agenda } from '@/foundation/texts';

export const SingleSpeakerVesk = ({ navigation }: OfScreen) => (
  <PlainScreen title={agenda.speaker} onBack={navigation.goBack} />
);
