/** @jest-environment node */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { brotliDecompressSync } from 'node:zlib';
import { testPlatform } from '../testClient';

/**
 * The app lies one folder deeper than the temporary root, so that `secret.txt` is a real file just
 * outside what may be served.
 */
const parent = mkdtempSync(path.join(tmpdir(), 'built-app-'));
const app = path.join(parent, 'dist');
const script = 'let answer = 42;\n'.repeat(500);
/**
 * The 32 hex digits make the name count as hashed, which needs at least 16.
 */
const hashed = '/static/index-0123456789abcdef0123456789abcdef.js';
mkdirSync(path.join(app, 'static'), { recursive: true });
writeFileSync(path.join(parent, 'secret.txt'), 'secret');
writeFileSync(path.join(app, 'index.html'), '<title>App</title>');
writeFileSync(path.join(app, 'favicon.ico'), 'icon');
writeFileSync(path.join(app, hashed), script);
afterAll(() => rmSync(parent, { recursive: true }));

const client = testPlatform({ app });

// Unknown addresses get the page, also when they point outside the folder or cannot be decoded. A
// missing file with a hashed name and an unknown API address get a 404 instead. The body is
// compared only where a case gives one.
test.each([
  { path: '/', type: 'text/html', caching: 'no-store', body: '<title>App</title>' },
  { path: '/?type=verifyUserDevice', type: 'text/html', caching: 'no-store' },
  { path: '/some/deep/address', type: 'text/html', caching: 'no-store' },
  { path: '/..%2fsecret.txt', type: 'text/html', body: '<title>App</title>' },
  { path: '/%', type: 'text/html', caching: 'no-store' },
  { path: '/favicon.ico', type: 'image/x-icon', caching: 'no-cache' },
  { path: hashed, type: 'text/javascript', caching: 'immutable', body: script },
  { path: hashed.replace('012', '999'), status: 404, type: 'json' },
  { path: '/api/v2/unknown', status: 404, type: 'json' },
])('GET $path', async ({ path, status = 200, type, caching = '', body }) => {
  const answer = await client.call(`GET ${path}`);
  expect(answer.status).toBe(status);
  expect(answer.headers['content-type']).toContain(type);
  expect(answer.headers['cache-control']).toContain(caching);
  if (body) expect(answer.body).toBe(body);
});

test('a browser gets files packed, and none that it has already', async () => {
  const headers = { 'accept-encoding': 'gzip, deflate, br' };
  const packed = await client.call(`GET ${hashed}`, '', { headers });
  // Brotli is chosen although the header lists gzip first: the order of the server decides.
  expect(packed.headers['content-encoding']).toBe('br');
  expect(brotliDecompressSync(packed.bytes).toString()).toBe(script);

  // The second call accepts no encoding, yet the tag from the packed answer still matches, because
  // it is made from the unpacked content.
  const known = { 'if-none-match': packed.headers.etag as string };
  expect((await client.call(`GET ${hashed}`, '', { headers: known })).status).toBe(304);
});
