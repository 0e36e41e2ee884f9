const node = { setTimeout, setInterval, setImmediate };

/** The app's process, from a start until the system ends it. */
export class Run {
  private isOver = false;
  private questions = 0;
  private readonly endings: (() => void)[] = [];

  /** From here on, timers belong to this run. */
  constructor() {
    const owned =
      <Given extends unknown[], Timer>(
        set: (...given: Given) => Timer,
        clear: (timer: Timer) => void,
      ) =>
      (...given: Given) => {
        const timer = set(...given);
        this.atEnd(() => clear(timer));
        return timer;
      };
    Object.assign(globalThis, {
      setTimeout: owned(node.setTimeout, clearTimeout),
      setInterval: owned(node.setInterval, clearInterval),
      setImmediate: owned(node.setImmediate, clearImmediate),
    });
  }

  /** Native code answers in a later turn, and never to a run that is over. */
  async answer<Answer>(work: () => Answer) {
    this.questions++;
    await new Promise(node.setImmediate);
    this.questions--;
    return this.isOver ? new Promise<never>(() => {}) : work();
  }

  /** Waits until native code has nothing left to answer. */
  async rests() {
    do await new Promise(node.setImmediate);
    while (this.questions > 0);
  }

  atEnd(ending: () => void) {
    if (this.isOver) ending();
    else this.endings.push(ending);
  }

  /** Lets what is under way come to rest first: it would go on in the next run. */
  async end() {
    this.isOver = true;
    await new Promise(node.setImmediate);
    for (const ending of this.endings) ending();
    Object.assign(globalThis, node);
  }
}
