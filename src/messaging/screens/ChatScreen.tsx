import { PlainScreen } from '@/components/screen/PlainScreen';
import { attendeePageStrings } from '@/foundation/texts';

export const ChatScreen = () => <PlainScreen title={attendeePageStrings.chat} />;
