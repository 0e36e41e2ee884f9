import { PlainScreen } from '@/components/PlainScreen';

export const SinglePartnerVesk = () => <PlainScreen />;
