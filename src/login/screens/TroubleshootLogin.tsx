import { PlainScreen } from '@/components/PlainScreen';
import { appLogin } from '@/foundation/texts';

export const TroubleshootLogin = () => <PlainScreen title={appLogin.needHelp} />;
