/*
 * Checks when a session passes from one status to the next, and when there is something to say of
 * its video. A row's minute counts from the start of a session of one hour, and its with is laid
 * over that session.
 */
import { aSession } from 'tests/records';
import { extractWebcastStatus, hasVideo } from '@/agenda/sessionTimes';
import { MINUTE } from '@/foundation/time/timestamps';

/**
 * Months count from zero: this is 10:00 UTC on 5 March.
 */
const start = Date.UTC(2026, 2, 5, 10);
const session = { ...aSession(), absoluteStartTime: start, absoluteEndTime: start + 60 * MINUTE };
const recorded = { enableRecordingSession: true };
const ready = { recordingSession: { recordingIsReady: true, broadcastRecording: false } };
const unscheduled = { absoluteStartTime: null, absoluteEndTime: null };

test.each([
  { minute: -6, status: 'BEFORE_START' },
  { minute: -5, status: 'STARTING' },
  { minute: 0, status: 'ONGOING' },
  { minute: 60, status: 'FINISHED' },
  { minute: 79, status: 'ONGOING', with: { enableVirtualSession: true } },
  { minute: 80, status: 'FINISHED', with: { enableVirtualSession: true } },
  { minute: 60, status: 'PREPARING_VOD', with: recorded },
  {
    minute: 60,
    status: 'VOD_READY',
    with: { ...recorded, ...ready },
  },
  { minute: 0, status: 'FINISHED', with: unscheduled },
])('$minute minutes after its start a session with $with is $status', (row) => {
  // With live video, minute 79 still lies within the 20 minutes of grace and minute 80 no longer
  // does.
  const now = start + row.minute * MINUTE;
  expect(extractWebcastStatus({ ...session, ...row.with }, now)).toBe(row.status);
});

test.each([
  { with: { enableVirtualSession: true }, says: false },
  { with: { enableVirtualSession: true, ...recorded }, says: false },
  { with: { ...recorded, ...ready }, says: true },
])('before it is scheduled, a session with $with says something of its video: $says', (row) => {
  const planned = { ...session, ...unscheduled, ...row.with };
  // now may come from the real clock, as without a start the status doesn't depend on it.
  expect(hasVideo(planned, extractWebcastStatus(planned))).toBe(row.says);
});
