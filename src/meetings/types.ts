export type MeetingParticipant = {
  userProfileId: number;
  role: 'ATTENDEE_HOST' | 'ATTENDEE_GUEST';
};

/** A meeting of two people, or the invitation to one. */
export type Meeting = {
  id: number | string;
  status: 'PENDING' | 'SCHEDULED' | 'CANCELLED';
  participants: MeetingParticipant[];
};
