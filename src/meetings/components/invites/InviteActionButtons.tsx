import type { MeetingPerson } from '@/api/endpoints/meetingPeople';
import type { TimedMeeting } from '@/meetings/types';

type Props = { meeting: TimedMeeting; participant?: MeetingPerson };

export const InviteActionButtons = (_: Props) => null;
