import { PlainScreen } from '@/components/PlainScreen';
import { eventUpdates } from '@/foundation/texts';

export const EventUpdates = () => <PlainScreen title={eventUpdates.eventUpdates} />;
