import { PlainScreen } from '@/components/PlainScreen';
import { attendeePageStrings } from '@/foundation/texts';

export const ChatScreen = () => <PlainScreen title={attendeePageStrings.chat} />;
