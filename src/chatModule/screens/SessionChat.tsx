import { PlainScreen } from '@/components/screen/PlainScreen';

export const SessionChat = () => <PlainScreen />;
