/** @jest-environment node */
import { testPlatform } from './testClient';

/**
 * One platform serves all tests here and its world is reset before each of them, so every test has
 * to register or sign in its own device.
 */
const client = testPlatform();

const UP = '/api/v2/userProfile';

test('a new device waits for the link in its mail, then sees its events', async () => {
  const email = 'ben@example.com';
  expect((await client.asApp(`POST ${UP}/isRegistered?email=${email}`)).body.registered).toBe(true);
  // An address that is registered is not enough: the device itself is still unknown.
  expect((await client.deviceGrant(email)).status).toBe(401);

  const registration = { deviceName: 'phone', email, password: 'secret' };
  expect((await client.asApp(`POST ${UP}/registerDevice`, registration)).status).toBe(201);
  // The 201 only says that the registration was taken. The grant stays refused until the token
  // from the mail comes back.
  expect((await client.deviceGrant(email)).status).toBe(401);

  const [mail] = (await client.lever('GET /_test/mails')).body;
  const query = `?type=verifyUserDevice&token=${mail.token}&email=${email}`;
  expect(mail).toMatchObject({ address: email, device: 'phone', appLink: `tarvolo://${query}` });
  expect(mail.webLink).toBe(`${client.address}/${query}`);
  expect((await client.asApp(`POST ${UP}/verifyDevice?token=${mail.token}`)).status).toBe(200);

  // Confirming the device does not replace the password, which is still compared.
  expect((await client.deviceGrant(email, 'another secret')).status).toBe(401);
  const { access_token } = (await client.deviceGrant(email)).body;
  const groups = await client.call(`GET ${UP}/eventGroups`, `Bearer ${access_token}`);
  expect(groups.body).toMatchObject([
    { configId: 7, upcomingEvents: [{ id: 77 }], userProfile: { primaryEmail: email } },
  ]);
});

// `status` and `body` are the expected answer; the other fields of a row are sent as the
// registration.
test.each([
  { email: 'chloe@example.com', ticketId: '1002003007', status: 201, body: {} },
  { email: 'chloe@example.com', ticketId: '1', status: 409, body: 'Ticket not exists' },
  { email: 'chloe@example.com', ticketId: '1002003004', status: 409, body: 'Wrong email address' },
  { email: 'diego@example.com', ticketId: '1', status: 400, body: { message: expect.anything() } },
])('$email with the ticket $ticketId is answered $status', async ({ status, body, ...sent }) => {
  const registration = { deviceName: 'phone', password: 'secret', ...sent };
  const answer = await client.asApp(`POST ${UP}/registerDeviceByTicketId`, registration);
  expect(answer).toMatchObject({ status, body });
  // A refused registration must not leave a usable device behind, so only the row with 201 may get
  // a grant.
  expect((await client.deviceGrant(sent.email)).status).toBe(status === 201 ? 200 : 401);
});

test('an outdated token is refused until a refresh, and old refresh tokens stay good', async () => {
  const anna = await client.signIn('anna@example.com');
  const ben = await client.signIn('ben@example.com');
  // Sends the refresh token from the sign-in each time, not one from a later answer.
  const refresh = () =>
    client.grant({ grant_type: 'refresh_token', refresh_token: anna.group.refresh_token });

  // Ben's token is of the same kind and stays good, which shows that the address limits the
  // expiry.
  await client.lever('POST /_test/tokens/expire', { email: 'anna@example.com', kind: 'group' });
  expect((await anna.call(`GET ${UP}`)).status).toBe(401);
  expect((await ben.call(`GET ${UP}`)).status).toBe(200);

  // This answer is dropped on purpose: the second call shows that using a refresh token does not
  // spend it.
  await refresh();
  const { access_token } = (await refresh()).body;
  // The content is base64url of JSON, whose opening brace always gives an `e`; a dot and the
  // signature follow.
  expect(access_token).toMatch(/^[a-z][\w.-]+$/i);
  expect((await client.call(`GET ${UP}`, `Bearer ${access_token}`)).status).toBe(200);

  // Without an address this holds for everybody. A dead refresh token is answered with 400, unlike
  // the 401 for a dead access token.
  await client.lever('POST /_test/tokens/expire', { kind: 'refresh' });
  expect(await refresh()).toMatchObject({ status: 400, body: { error: 'invalid_grant' } });
});

test('a forgotten device has to register again, even at a trusted address', async () => {
  const email = 'anna@example.com';
  await client.signIn(email);
  await client.lever('POST /_test/devices/forget', { email });
  expect((await client.deviceGrant(email)).status).toBe(401);
  await client.asApp(`POST ${UP}/registerDevice`, {
    deviceName: 'phone',
    email,
    password: 'secret',
  });
  // No mail is opened this time: `signIn` had confirmed the address with `always`, and that
  // outlasts forgetting the device.
  expect((await client.deviceGrant(email)).status).toBe(200);
});
