import { PlainScreen } from '@/components/screen/PlainScreen';
import type { OfScreen } from '@/foundation/navigation/types';
import { pendingResponse } from '@/foundation/texts';

export const PendingInvites = ({ navigation }: OfScreen) => (
  <PlainScreen title={pendingResponse.headerTitle} onBack={navigation.goBack} />
);
