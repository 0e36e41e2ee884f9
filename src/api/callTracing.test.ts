/*
 * Traces real calls of the login client and checks that the kept traces are useful but hold no
 * secrets. A second test fills the list past its limit.
 */
import { localPlatform } from 'tests/localPlatform';
import { type ApiCallTrace, apiCalls, responses, traceCalls } from '@/api/callTracing';
import { loginInstance } from '@/api/clients';
import { getVerificationTokenByDevice, requestDeviceVerification } from '@/api/endpoints/devices';
import { plainStore } from '@/foundation/storage/plainStore';

const platform = localPlatform();
const EMAIL = 'anna@example.com';
const SECRET = 'secret-123';

test('a developer sees the calls, but not what signs a person in', async () => {
  // Must come before traceCalls, which reads the switch once and attaches nothing if it is unset.
  await plainStore.setItem('showApiCallTracing', 'true');
  await traceCalls(loginInstance);
  await requestDeviceVerification(EMAIL, SECRET);
  await platform.lever('POST /_test/devices/confirm', { email: EMAIL });
  const { data } = await getVerificationTokenByDevice({ email: EMAIL, secret: SECRET });
  await platform.lever('POST /_test/rules', { path: '/isRegistered', status: 404, body: 'Gone' });
  // Tracing passes the failure on, so the expected rejection is swallowed here.
  await loginInstance.post('/isRegistered').catch(() => {});

  expect(responses).toMatchObject([
    { isError: false, method: 'post', status: 201, requestData: { email: '***', password: '***' } },
    { isError: false, status: 200, responseData: { access_token: '***', refresh_token: '***' } },
    { isError: true, status: 404, code: 'ERR_BAD_REQUEST', responseData: 'Gone' },
  ]);
  // The app still gets the real tokens, since masking works on the trace. They are then searched
  // for in the whole text of the traces, which includes headers and addresses.
  const { access_token, refresh_token } = data as Record<string, string>;
  const seen = JSON.stringify(responses);
  for (const hidden of [access_token, refresh_token, SECRET, 'anna', 'Basic ']) {
    expect(seen).not.toContain(hidden);
  }
});

test('the last hundred calls are kept', () => {
  // Of 101 calls the one with status 1 falls out, as do the traces of the test before, which
  // leaves 2 to 101.
  for (let status = 1; status <= 101; status += 1) apiCalls.addResponse({ status } as ApiCallTrace);
  expect(responses.map(({ status }) => status)).toEqual(
    Array.from({ length: 100 }, (_, index) => index + 2),
  );
});
