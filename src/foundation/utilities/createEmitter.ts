/**
 * Keeps a set of listeners for each event name and passes an emitted body to them one by one. A
 * function added twice under one name is called once.
 */
type Listener<Body> = (body: Body) => void;

/** Tells whoever listens, in the order in which they came. */
export function createEmitter<Events extends object>() {
  const listeners: { [Name in keyof Events]?: Set<Listener<Events[Name]>> } = {};
  return {
    addListener<Name extends keyof Events>(name: Name, listener: Listener<Events[Name]>) {
      const all: Set<Listener<Events[Name]>> = listeners[name] ?? new Set();
      listeners[name] = all;
      all.add(listener);
      return { remove: () => void all.delete(listener) };
    },
    isHeard: (name: keyof Events) => Boolean(listeners[name]?.size),
    emit<Name extends keyof Events>(name: Name, body: Events[Name]) {
      // The copy lets listeners come or go meanwhile without changing who hears this body.
      for (const listener of [...(listeners[name] ?? [])]) listener(body);
    },
  };
}

export type Subscription = { remove(): void };
