import { PlainScreen } from '@/components/screen/PlainScreen';
import { settings } from '@/foundation/texts';

export const Settings = () => <PlainScreen title={settings.settings} />;
