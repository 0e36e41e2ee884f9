import { PlainScreen } from '@/components/screen/PlainScreen';
import { polls } from '@/foundation/texts';

export const SinglePoll = () => <PlainScreen title={polls.pollsMainTitle} />;
