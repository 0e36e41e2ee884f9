/** @jest-environment node */
import { testPlatform } from './testClient';

const client = testPlatform();

const UP = '/api/v2/userProfile';
const STATUS = '/api/v1/status';

// The two calls with a question mark belong together: the rule asks for `broken` in the query, so
// the call with an empty query passes it by and gets the usual 200.
test.each([
  { name: `GET ${UP}`, token: '', status: 401 },
  { name: `GET ${UP}`, token: 'Bearer madeUp.token', status: 401 },
  { name: `POST ${UP}/isRegistered`, token: 'Basic wrong', status: 403 },
  { name: 'GET /api/v9/nothing', token: '', status: 404 },
  { name: 'GET /api/v1/event/5', token: '', status: 404 },
  { name: `GET ${STATUS}?broken`, token: '', status: 500 },
  { name: `GET ${STATUS}?`, token: '', status: 200 },
  { name: `OPTIONS ${UP}`, token: '', status: 204 },
])('$name with "$token" is answered $status, for any origin', async ({ name, token, status }) => {
  await client.lever('POST /_test/rules', { path: `${STATUS}?broken`, status: 500 });
  const answer = await client.call(name, token, { headers: { origin: 'http://other.example' } });
  expect(answer.status).toBe(status);
  expect(answer.headers).toMatchObject({
    'access-control-allow-origin': '*',
    'cache-control': 'no-store',
  });
});

// The lower-case `get` is meant: rules compare methods in upper case. The path is one that the
// platform serves, so it stands for that call alone and leaves out `/markers` below it.
test('a rule holds for its calls and times only, and never for OPTIONS', async () => {
  const rule = { method: 'get', path: UP, status: 503, body: 'closed', times: 2 };
  await client.lever('POST /_test/rules', rule);
  const anna = await client.signIn('anna@example.com');
  await client.call(`OPTIONS ${UP}`);
  const answers = [];
  // One call after another, since each match uses the rule up a little. `/markers` does not match,
  // the next two calls take `times` from 2 to 1 to 0, which removes the rule, and the last is
  // answered as usual.
  for (const path of [`${UP}/markers`, UP, UP, UP]) answers.push(await anna.call(`GET ${path}`));
  expect(answers.map(({ status }) => status)).toEqual([200, 503, 503, 200]);
  expect(answers[1].body).toBe('closed');
});

// Each rule here has `times: 1`, so it is gone before the next step sets its own for the same
// path.
test('a connection can be cut, left without an answer, and healed', async () => {
  await client.lever('POST /_test/rules', { path: STATUS, cut: true, times: 1 });
  await expect(client.call(`GET ${STATUS}`)).rejects.toThrow('socket hang up');

  // A browser would ask again by itself if it had read nothing at all: it is led nowhere.
  await client.lever('POST /_test/rules', { path: STATUS, cut: true, times: 1 });
  // This header is how the platform tells a browser. Instead of destroying the socket it then
  // sends a redirect to an address that cannot be parsed, so the call resolves and its `location`
  // can be looked at.
  const headers = { 'sec-fetch-mode': 'cors' };
  const answer = await client.call(`GET ${STATUS}`, '', { headers });
  expect(URL.canParse(String(answer.headers.location))).toBe(false);

  await client.lever('POST /_test/rules', { path: STATUS, hang: true, times: 1 });
  const waiting = client.call(`GET ${STATUS}`).then(() => 'answered');
  // `setTimeout` hands its third argument to `resolve`, so this promise gives 'still waiting'
  // after 150 ms. It wins the race only if the hung call has not been answered by then.
  const patience = new Promise((resolve) => setTimeout(resolve, 150, 'still waiting'));
  expect(await Promise.race([waiting, patience])).toBe('still waiting');

  // Being offline cuts OPTIONS too. The paths under `/_test/` are left out of it, or the next
  // lever could not switch the platform on again.
  await client.lever('POST /_test/offline', { on: true });
  await expect(client.call(`OPTIONS ${STATUS}`)).rejects.toThrow('socket hang up');
  await client.lever('POST /_test/offline', { on: false });
  expect((await client.call(`GET ${STATUS}`)).status).toBe(200);
  waiting.catch(() => {});
});

// With `loseAnswer` the call runs to its end before the connection is cut. So the PUT fails for
// the caller, yet the setting it sent is read back as false.
test('a call can count though its answer is lost', async () => {
  const { call } = await client.signIn('anna@example.com');
  const path = `${UP}/userSettings`;
  await client.lever('POST /_test/rules', { path, loseAnswer: true, times: 1 });
  await expect(call(`PUT ${path}`, { chatPush: false })).rejects.toThrow('socket hang up');
  expect((await call(`GET ${UP}/userProfileSettings`)).body.chatPush).toBe(false);
});

test('the call log tells who called what, without secrets', async () => {
  const anna = await client.signIn('anna@example.com');
  // Clears the log after the sign-in, so that the count of 3 holds just the calls below. Levers
  // are not written down themselves.
  await client.lever('DELETE /_test/calls');
  await client.deviceGrant('anna@example.com');
  // Puts a real token into a free text: the log has to mask it there too, not only in fields known
  // to hold secrets.
  await client.call('POST /logFromClient', '', {
    body: { msg: `Bearer ${anna.group.access_token}` },
  });
  await anna.call(`PUT ${UP}/userSettings`, { chatPush: false });

  const { body } = await client.lever('GET /_test/calls');
  expect(body).toMatchObject({
    count: 3,
    calls: [
      { path: `${UP}/oauth/token`, token: 'basic', query: { password: '***' }, status: 200 },
      { path: '/logFromClient', token: 'none', body: { msg: 'Bearer ***' } },
      { method: 'PUT', token: 'group', body: { chatPush: false }, time: expect.any(Number) },
    ],
  });
  // The full path of a served call means that call alone, so the PUT to `/userSettings` below it
  // does not count. The bare `userSettings` is no served path and is looked for anywhere in the
  // path, which finds it.
  expect((await client.lever(`GET /_test/calls?method=put&path=${UP}`)).body.count).toBe(0);
  expect((await client.lever('GET /_test/calls?path=userSettings')).body.count).toBe(1);
});

test('an upload is read by the boundary in its body, and served', async () => {
  const anna = await client.signIn('anna@example.com');
  // Begins as a JPEG does. In the middle stand a line end and two dashes, the start of a boundary
  // line, but not the boundary itself: a reader that stopped there would lose the last byte.
  const picture = Buffer.from([255, 216, 255, 13, 10, 45, 45, 217]);
  const head = '--real\r\nContent-Disposition: form-data; name="data"; filename="a.jpg"';
  const body = Buffer.concat([
    Buffer.from(`${head}\r\nContent-Type: image/jpeg\r\n\r\n`),
    picture,
    Buffer.from('\r\n--real--\r\n'),
  ]);
  const { status, headers } = await client.call(
    `POST ${UP}/uploadPhoto`,
    `Bearer ${anna.group.access_token}`,
    { body, headers: { 'content-type': 'multipart/form-data; boundary=0' } },
  );
  expect(status).toBe(201);
  const { pathname } = new URL(headers.location as string);
  expect((await client.call(`GET ${pathname}`)).bytes).toEqual(picture);
  expect((await anna.call(`GET ${UP}`)).body.photoUrl).toBe(headers.location);
});

test('the image host refuses what is no picture, whatever it is called', async () => {
  // Both uploads claim the same name and type, so only the content can make the difference.
  // Latin-1 keeps `\x89` a single byte; UTF-8 would turn it into two, and the content would no
  // longer begin as a PNG does.
  const upload = (content: string) =>
    client.call('POST /v1_1/demo/image/upload', '', {
      body: Buffer.from(
        `--x\r\nContent-Disposition: form-data; name="file"; filename="me.png"\r\nContent-Type: image/png\r\n\r\n${content}\r\n--x--\r\n`,
        'latin1',
      ),
      headers: { 'content-type': 'multipart/form-data; boundary=x' },
    });
  expect(await upload('Dear diary')).toMatchObject({
    status: 400,
    body: { error: { message: 'Invalid image file' } },
  });
  const { body } = await upload('\x89PNG\r\n\x1a\n…');
  expect((await client.call(`GET ${new URL(body.secure_url).pathname}`)).status).toBe(200);
});
