import { PlainScreen } from '@/components/screen/PlainScreen';

export const SessionChatThread = () => <PlainScreen />;
