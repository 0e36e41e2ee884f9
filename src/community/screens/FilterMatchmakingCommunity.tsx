import { PlainScreen } from '@/components/screen/PlainScreen';
import { matchmaking } from '@/foundation/texts';

export const FilterMatchmakingCommunity = () => <PlainScreen title={matchmaking.filterTitle} />;
