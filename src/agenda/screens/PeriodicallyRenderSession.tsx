import { PlainScreen } from '@/components/screen/PlainScreen';
import { agenda } from '@/foundation/texts';

export const PeriodicallyRenderSession = () => <PlainScreen title={agenda.aboutThisSession} />;
