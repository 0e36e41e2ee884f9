import { PlainScreen } from '@/components/PlainScreen';
import type { OfTab } from '@/events/types';

export const Sponsors = ({ tab }: OfTab) => <PlainScreen title={tab.mobileName ?? tab.name} />;
