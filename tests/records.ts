/*
 * Makes records by passing a few fields through the app's own schemas, so a test names only what
 * it cares about and gets what the schema puts out.
 */
import { Session, Speaker } from '@/api/records/agenda';
import { EventGroup, GroupSettings } from '@/api/records/eventGroups';
import { Meeting } from '@/api/records/meetings';
import { Ticket } from '@/api/records/tickets';
import * as v from '@/api/valibot';

/** A record as it leaves the door, with what a test says of it. */
const builder =
  <S extends v.GenericSchema>(schema: S, identity: object) =>
  (said: Partial<v.InferOutput<S>> = {}) =>
    v.parse(schema, { ...identity, ...said });

/**
 * What a test says is spread last and wins: aSession({ id: 5 }) parses { id: 5 }. The merge is
 * shallow, so a nested value given to a builder replaces the whole default.
 */
export const aSession = builder(Session, { id: 1 });
export const aSpeaker = builder(Speaker, { id: 1 });
export const aTicket = builder(Ticket, { id: 1 });
export const aGroup = builder(EventGroup, { configId: 7 });
export const someGroupSettings = builder(GroupSettings, { eventGroupId: 7 });
export const aMeeting = builder(Meeting, {
  id: 1,
  status: 'PENDING',
  participants: [
    { userProfileId: 1, role: 'ATTENDEE_HOST' },
    { userProfileId: 2, role: 'ATTENDEE_GUEST' },
  ],
  duration: 1_800_000,
});
