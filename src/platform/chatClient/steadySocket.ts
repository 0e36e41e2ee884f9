import { network } from '@/platform/network';

type Options = {
  address: string;
  /** The first frame says who it is: addresses end up in logs. */
  greeting(): object;
  onFrame(frame: unknown): void;
  onChange(state: { isOpen: boolean; isRefused?: boolean }): void;
};

const SECOND = 1000;
const LONGEST_PAUSE = 30 * SECOND;
/** The service is heard every 20 seconds. A phone that changes its network loses it unnoticed. */
const LONGEST_SILENCE = 50 * SECOND;
/** The service's word for a token that is not good, or no longer. */
const REFUSED = 4401;

/** A WebSocket that comes back after every break. */
export function steadySocket({ address, greeting, onFrame, onChange }: Options) {
  let socket: WebSocket | undefined;
  let isReady = false;
  let failures = 0;
  let timer: ReturnType<typeof setTimeout>;
  let ignoreNetwork: (() => void) | undefined;

  function connect() {
    const opened = new WebSocket(address);
    socket = opened;
    expectMore();
    opened.onopen = () => opened.send(JSON.stringify(greeting()));
    opened.onmessage = ({ data }) => {
      if (socket === opened) hear(parse(data));
    };
    opened.onclose = ({ code }) => {
      if (socket !== opened) return;
      if (code === REFUSED) close({ isRefused: true });
      else tryLater();
    };
  }

  function hear(frame: { type?: unknown }) {
    expectMore();
    if (frame.type === 'ready') {
      failures = 0;
      isReady = true;
      onChange({ isOpen: true });
    } else if (frame.type !== 'beat') onFrame(frame);
  }

  function expectMore() {
    clearTimeout(timer);
    timer = setTimeout(tryLater, LONGEST_SILENCE);
  }

  /** Lets go at once: a dead connection may take minutes to say that it is closed. */
  function drop(reason?: { isRefused: true }) {
    clearTimeout(timer);
    const [dropped, wasReady] = [socket, isReady];
    socket = undefined;
    isReady = false;
    dropped?.close();
    if (wasReady || reason) onChange({ isOpen: false, ...reason });
  }

  function tryLater() {
    drop();
    // Not all at the same moment, when the Wi-Fi of a hall comes back.
    const pause = Math.min(SECOND * 2 ** failures, LONGEST_PAUSE) * (0.5 + Math.random() / 2);
    failures += 1;
    timer = setTimeout(connect, pause);
  }

  function followNetwork() {
    let wasOnline = true;
    return network.watch(({ isConnected }) => {
      const isOnline = isConnected !== false;
      if (isOnline === wasOnline) return;
      wasOnline = isOnline;
      if (!isOnline) return tryLater();
      failures = 0;
      drop();
      connect();
    });
  }

  function open() {
    if (ignoreNetwork) return;
    failures = 0;
    ignoreNetwork = followNetwork();
    connect();
  }

  /** The service answers again, as another call has shown: after several failures the pause is long. */
  function hurry() {
    if (!ignoreNetwork || socket || failures < 2) return;
    clearTimeout(timer);
    connect();
  }

  function close(reason?: { isRefused: true }) {
    ignoreNetwork?.();
    ignoreNetwork = undefined;
    drop(reason);
  }

  return { open, hurry, close: () => close() };
}

function parse(data: unknown): { type?: unknown } {
  try {
    return Object(JSON.parse(String(data)));
  } catch {
    return {};
  }
}
