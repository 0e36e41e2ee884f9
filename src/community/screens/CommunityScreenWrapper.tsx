import { PlainScreen } from '@/components/screen/PlainScreen';
import type { OfTab } from '@/events/types';

export const CommunityScreenWrapper = ({ tab }: OfTab) => (
  <PlainScreen title={tab.mobileName ?? tab.name} />
);
