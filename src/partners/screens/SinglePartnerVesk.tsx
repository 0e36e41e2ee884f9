import { PlainScreen } from '@/components/screen/PlainScreen';

export const SinglePartnerVesk = () => <PlainScreen />;
