import { PlainScreen } from '@/components/PlainScreen';
import type { OfTab } from '@/events/types';

export const Exhibitors = ({ tab }: OfTab) => <PlainScreen title={tab.mobileName ?? tab.name} />;
