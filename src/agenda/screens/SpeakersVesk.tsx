import { PlainScreen } from '@/components/screen/PlainScreen';
import type { OfTab } from '@/events/types';

export const SpeakersVesk = ({ tab }: OfTab) => <PlainScreen title={tab.mobileName ?? tab.name} />;
