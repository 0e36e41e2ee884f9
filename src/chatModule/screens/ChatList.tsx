import { PlainScreen } from '@/components/screen/PlainScreen';

export const ChatList = () => <PlainScreen />;
