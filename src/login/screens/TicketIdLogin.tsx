/*
 * Shows a plain screen with a title, whose back control calls the navigation's goBack.
 */
import { PlainScreen } from '@/components/PlainScreen';
import type { OfScreen } from '@/foundation/navigation/types';
import { appLogin } from '@/foundation/texts';

export const TicketIdLogin = ({ navigation }: OfScreen) => (
  <PlainScreen title={appLogin.enterTicketId} onBack={navigation.goBack} />
);
