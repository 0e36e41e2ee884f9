import { PlainScreen } from '@/components/PlainScreen';
import { settings } from '@/foundation/texts';

export const Settings = () => <PlainScreen title={settings.settings} />;
