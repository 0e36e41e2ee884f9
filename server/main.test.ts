/** @jest-environment node */
import { execFile } from 'node:child_process';
import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import path from 'node:path';

type Ending = { code: number; stdout: string; stderr: string };

const root = path.join(__dirname, '..');
/**
 * Resolves for a failed start too, as the failure is what the tests look at. Without an error the
 * code is 0.
 */
const start = (options: string) =>
  new Promise<Ending>((resolve) => {
    const tsx = path.join(root, 'node_modules/.bin/tsx');
    const command = ['server/main.ts', ...options.split(' ')];
    execFile(tsx, command, { cwd: root, timeout: 120_000 }, (error, stdout, stderr) =>
      resolve({ code: Number(error?.code ?? 0), stdout, stderr }),
    );
  });

const wrongStarts = [
  { options: '--port TAKEN', says: 'is taken' },
  { options: '--port many', says: '"many" is no port' },
  { options: '--port 0 --scale 0', says: '"0" is no scale' },
  { options: '--colour', says: "Unknown option '--colour'" },
  { options: '--port 0 --app nowhere', says: 'no built app in "nowhere"' },
  { options: '--port 0 --scenario war', says: 'no scenario "war"' },
];
/**
 * Keyed by the options as the table has them, with `TAKEN` still in, so that a test finds its own
 * start.
 */
const endings = new Map<string, Promise<Ending>>();
const other = createServer();

// Listens on a free port first, so that `TAKEN` becomes a port really in use. The starts are not
// awaited here: they run side by side, and each test waits for its own.
beforeAll(async () => {
  await once(other.listen(0, '127.0.0.1'), 'listening');
  const { port } = other.address() as AddressInfo;
  for (const { options } of wrongStarts) {
    endings.set(options, start(options.replace('TAKEN', String(port))));
  }
});
afterAll(() => other.close());

// The limit of 130 seconds lies above the 120 after which `start` ends the process, so a stuck
// start fails on its ending and not on the test's time.
test.each(wrongStarts)(
  'a start with $options ends with one line',
  async ({ options, says }) => {
    const { code, stdout, stderr } = (await endings.get(options)) as Ending;
    expect(stderr).toContain(says);
    expect(stderr.trim().split('\n')).toHaveLength(1);
    expect(stdout).toBe('');
    expect(code).toBe(1);
  },
  130_000,
);
