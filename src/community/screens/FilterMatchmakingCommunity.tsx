import { PlainScreen } from '@/components/PlainScreen';
import { matchmaking } from '@/foundation/texts';

export const FilterMatchmakingCommunity = () => <PlainScreen title={matchmaking.filterTitle} />;
