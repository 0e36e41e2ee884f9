import { PlainScreen } from '@/components/screen/PlainScreen';

export const QnaQuestions = () => <PlainScreen />;
