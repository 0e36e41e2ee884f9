import { PlainScreen } from '@/components/screen/PlainScreen';

export const ChatAttendees = () => <PlainScreen />;
