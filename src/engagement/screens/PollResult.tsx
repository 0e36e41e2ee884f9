import { PlainScreen } from '@/components/PlainScreen';
import { polls } from '@/foundation/texts';

export const PollResult = () => <PlainScreen title={polls.pollResults} />;
