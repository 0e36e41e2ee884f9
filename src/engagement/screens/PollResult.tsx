import { PlainScreen } from '@/components/screen/PlainScreen';
import { polls } from '@/foundation/texts';

export const PollResult = () => <PlainScreen title={polls.pollResults} />;
