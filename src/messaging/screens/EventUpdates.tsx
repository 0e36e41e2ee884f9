import { PlainScreen } from '@/components/screen/PlainScreen';
import { eventUpdates } from '@/foundation/texts';

export const EventUpdates = () => <PlainScreen title={eventUpdates.eventUpdates} />;
