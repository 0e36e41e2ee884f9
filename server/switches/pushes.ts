/*
 * Sends a push to one person and streams pushes to whoever listens. Each open stream has its own
 * listener at the platform and its own timer, and both last until the stream is cancelled.
 */
import { open, type Routes } from '../http/routes';
import { type Push, sendPush } from '../platform';
import { personNamed } from '../services/people';

type NewPush = { to: number | string; data: { type: string }; tapped?: boolean };

/** Keeps idle connections open. */
const BEAT_MS = 20_000;

export const pushes: Routes = {
  'POST /_test/pushes': open<NewPush>(({ platform, world, body: { to, data, tapped } }) => {
    sendPush(platform, personNamed(world, to), data, { tapped });
    return {};
  }),

  /** An event stream; `to` leaves out the pushes of other people. */
  'GET /_test/pushes': open(({ platform, world, query }) => {
    const to = query.get('to');
    const receiver = to ? personNamed(world, to).account.id : undefined;
    const text = new TextEncoder();
    let beat: NodeJS.Timeout;
    let listener: (push: Push) => void;
    const stream = new ReadableStream({
      start(controller) {
        // The blank line ends an event; without it the receiver would wait for more.
        const write = (line: string) => controller.enqueue(text.encode(`${line}\n\n`));
        listener = (push) => {
          if (!receiver || receiver === push.to) write(`data: ${JSON.stringify(push)}`);
        };
        platform.listeners.add(listener);
        // A line that starts with a colon is a comment in an event stream, so it reaches no
        // handler.
        beat = setInterval(() => write(': still here'), BEAT_MS);
        // Comes after the listener is added: who waits for this line misses no later push.
        write(': listening');
      },
      cancel() {
        // A cancelled stream takes nothing more, so a listener or timer left behind would fail at
        // `enqueue`.
        platform.listeners.delete(listener);
        clearInterval(beat);
      },
    });
    return new Response(stream, { headers: { 'content-type': 'text/event-stream' } });
  }),
};
