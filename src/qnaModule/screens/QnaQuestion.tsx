import { PlainScreen } from '@/components/screen/PlainScreen';

export const QnaQuestion = () => <PlainScreen />;
