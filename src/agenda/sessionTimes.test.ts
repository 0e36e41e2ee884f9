import { aSession } from 'tests/records';
import { extractWebcastStatus } from '@/agenda/sessionTimes';
import { MINUTE } from '@/foundation/time/timestamps';

const start = Date.UTC(2026, 2, 5, 10);
const session = { ...aSession(), absoluteStartTime: start, absoluteEndTime: start + 60 * MINUTE };
const recorded = { enableRecordingSession: true };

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
    with: { ...recorded, recordingSession: { recordingIsReady: true, broadcastRecording: false } },
  },
  { minute: 0, status: 'FINISHED', with: { absoluteStartTime: null, absoluteEndTime: null } },
])('$minute minutes after its start a session with $with is $status', (row) => {
  const now = start + row.minute * MINUTE;
  expect(extractWebcastStatus({ ...session, ...row.with }, now)).toBe(row.status);
});
