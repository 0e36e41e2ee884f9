import { PlainScreen } from '@/components/PlainScreen';
import { login } from '@/foundation/texts';

export const AlmostFinished = () => <PlainScreen title={login.almostDone} />;
