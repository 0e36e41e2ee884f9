import { PlainScreen } from '@/components/PlainScreen';
import { agenda } from '@/foundation/texts';

export const PeriodicallyRenderSession = () => <PlainScreen title={agenda.aboutThisSession} />;
