import { PlainScreen } from '@/components/PlainScreen';
import { eventGroupStrings } from '@/foundation/texts';

export const MyEvents = () => <PlainScreen title={eventGroupStrings.myEvents} />;
