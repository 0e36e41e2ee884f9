import { PlainScreen } from '@/components/PlainScreen';
import type { OfTab } from '@/events/types';

export const CommunityScreenWrapper = ({ tab }: OfTab) => (
  <PlainScreen title={tab.mobileName ?? tab.name} />
);
