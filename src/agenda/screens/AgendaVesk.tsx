import { PlainScreen } from '@/components/screen/PlainScreen';
import type { OfTab } from '@/events/types';

export const AgendaVesk = ({ tab }: OfTab) => <PlainScreen title={tab.mobileName ?? tab.name} />;
