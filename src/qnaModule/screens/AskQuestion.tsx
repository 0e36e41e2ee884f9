import { PlainScreen } from '@/components/screen/PlainScreen';

export const AskQuestion = () => <PlainScreen />;
