import { PlainScreen } from '@/components/PlainScreen';
import type { OfScreen } from '@/foundation/navigation/types';
import { organizerEventsPage } from '@/foundation/texts';

export const OrganizerEvents = ({ navigation }: OfScreen) => (
  <PlainScreen title={organizerEventsPage.upcomingEvents} onBack={navigation.goBack} />
);
