/*
 * Checks what `sendLog` posts, what it leaves out and how it ends when nothing gets through. The
 * adapter set on `loggerInstance` stands in for the network: it parses each body into `posted`,
 * then throws `failure` if a test has set one. Both are shared by the tests and reset before each.
 */
import { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { setConnected } from 'tests/platform/network';
import { loggerInstance, sendLog } from '@/foundation/logging/clientLog';

const posted: Record<string, unknown>[] = [];
let failure: Error | undefined;

loggerInstance.defaults.adapter = async (config) => {
  // Recorded before the throw, so a log that fails still counts as posted: "late" is in the list
  // below.
  posted.push(JSON.parse(config.data));
  if (failure) throw failure;
  return { data: '', status: 200, statusText: 'OK', headers: {}, config };
};

beforeEach(() => {
  posted.length = 0;
  failure = undefined;
});
// The last test ends offline, and `sendLog` would drop the logs of a test that ran after it.
afterEach(() => setConnected(true));

test('a log tells where it comes from, and its own fields win', async () => {
  await sendLog('Invalid group config');
  await sendLog({ msg: 'Scrolling failed', type: 'generalType' });
  expect(posted).toEqual([
    {
      type: 'mobile_app',
      timestamp: expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\.\d{3}Z$/),
      timezone: expect.any(String),
      deviceUID: expect.stringMatching(/^[\da-f]{64}$/),
      os: 'iOS',
      osVersion: '19.1',
      appVersion: '2.0.0',
      appName: expect.any(String),
      isEmulator: false,
      model: 'Pocket 5',
      brand: 'Acme',
      msg: 'Invalid group config',
    },
    expect.objectContaining({ type: 'generalType', msg: 'Scrolling failed', os: 'iOS' }),
  ]);
});

test('a failed call is told without what it carried', async () => {
  const config = {
    method: 'post',
    url: '/oauth/token?username=anna@example.com',
    headers: { Authorization: 'Bearer secret' },
    data: 'password=secret',
  } as unknown as InternalAxiosRequestConfig;
  await sendLog({ msg: 'Mobile 1', error: new AxiosError('Refused', 'ERR', config) });
  expect(posted[0].error).toMatchObject({
    message: 'Refused',
    method: 'post',
    path: '/oauth/token',
  });
  expect(JSON.stringify(posted)).not.toMatch(/secret|anna/);
});

test('a log that can’t be sent is dropped, without a word to the caller', async () => {
  failure = new Error('timeout');
  await expect(sendLog('late')).resolves.toBe(failure);
  // Null means that the connection isn't known. Just an exact false holds a log back, so this one
  // is still posted.
  setConnected(null);
  await sendLog('perhaps offline');
  setConnected(false);
  await expect(sendLog('offline')).resolves.toBeUndefined();
  expect(posted.map(({ msg }) => msg)).toEqual(['late', 'perhaps offline']);
});
