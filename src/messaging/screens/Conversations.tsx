import { PlainScreen } from '@/components/PlainScreen';

export const Conversations = () => <PlainScreen />;
