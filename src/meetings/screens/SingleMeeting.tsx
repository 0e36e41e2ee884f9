import { PlainScreen } from '@/components/PlainScreen';
import { singleMeeting } from '@/foundation/texts';

export const SingleMeeting = () => <PlainScreen title={singleMeeting.meetingDetailsTitle} />;
