/** Milliseconds in which the first screen has the device to itself. */
const FIRST_SCREEN = 2000;

/**
 * An outside service whose library is loaded after the start. What it is told before that waits
 * and arrives in order. Its failures end here, since the app goes on without it.
 */
export function outsideService<Client>(wait = FIRST_SCREEN) {
  let decide: (client: Promise<Client> | undefined) => void = () => {};
  const ready = new Promise<Client | undefined>((resolve) => {
    decide = resolve;
  }).catch(() => undefined);

  return {
    /** Once. Without a way to load it the service is off, and whatever it is told is dropped. */
    start(load: (() => Promise<Client>) | false) {
      decide(load ? new Promise((resolve) => setTimeout(resolve, wait)).then(load) : undefined);
    },
    async tell<Answer>(say: (client: Client) => Answer | Promise<Answer>) {
      const client = await ready;
      try {
        return client && (await say(client));
      } catch {
        return undefined;
      }
    },
  };
}
