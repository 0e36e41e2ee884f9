import { PlainScreen } from '@/components/screen/PlainScreen';

export const Conversations = () => <PlainScreen />;
