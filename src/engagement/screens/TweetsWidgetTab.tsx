import { PlainScreen } from '@/components/PlainScreen';
import type { OfTab } from '@/events/types';

export const TweetsWidgetTab = ({ tab }: OfTab) => (
  <PlainScreen title={tab.mobileName ?? tab.name} />
);
