import { PlainScreen } from '@/components/PlainScreen';
import type { OfTab } from '@/events/types';

export const AgendaVesk = ({ tab }: OfTab) => <PlainScreen title={tab.mobileName ?? tab.name} />;
