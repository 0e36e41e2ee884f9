import { PlainScreen } from '@/components/PlainScreen';
import { editProfile } from '@/foundation/texts';

export const EditProfileManager = () => <PlainScreen title={editProfile.editProfile} />;
