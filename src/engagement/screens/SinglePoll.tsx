import { PlainScreen } from '@/components/PlainScreen';
import { polls } from '@/foundation/texts';

export const SinglePoll = () => <PlainScreen title={polls.pollsMainTitle} />;
