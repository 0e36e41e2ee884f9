import { PlainScreen } from '@/components/screen/PlainScreen';

export const Conversation = () => <PlainScreen />;
