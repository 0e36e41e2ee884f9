import { PlainScreen } from '@/components/PlainScreen';
import type { OfTab } from '@/events/types';

export const EventCustomTabView = ({ tab }: OfTab) => (
  <PlainScreen title={tab.mobileName ?? tab.name} />
);
