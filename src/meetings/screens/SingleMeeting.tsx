import { PlainScreen } from '@/components/screen/PlainScreen';
import { singleMeeting } from '@/foundation/texts';

export const SingleMeeting = () => <PlainScreen title={singleMeeting.meetingDetailsTitle} />;
