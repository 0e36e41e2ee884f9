import { flushSync } from 'react-dom';

// Decides which rows of a long list the browser draws whole. The others are empty boxes of their
// height, or hold no more than can be read of them.

/** How far from the screen a row is drawn, and from where on it is emptied again. */
const NEAR = '200% 0px';
const FAR = '1000% 0px';
/** Once nobody scrolls, there is time for more. What is drawn below the screen moves nothing. */
const AHEAD = '0px 0px 500%';
/** Milliseconds without any scrolling. */
const REST = 150;
/** Screens a second. Nobody sees more than what is brief in what flies by. */
const FLUNG = 2;
/** Milliseconds of a frame in which rows are drawn. */
const SHARE_OF_FRAME = 5;
/** Rows that are drawn in one go, since each go looks through the whole app. */
const TOGETHER = 2;

/** Draws a row whole, or no more. */
export type SetDrawn = (isDrawn: boolean) => void;

export class RowDrawer {
  private readonly rows = new Map<Element, SetDrawn>();
  private readonly drawn = new Set<Element>();
  /** What is to be drawn now, and at rest; and what is to be emptied then. */
  private readonly near = new Set<Element>();
  private readonly ahead = new Set<Element>();
  private readonly far = new Set<Element>();
  /** Of the rows that aren't drawn, and of those that are. */
  private observers: Record<'undrawn' | 'drawn', IntersectionObserver[]> = {
    undrawn: [],
    drawn: [],
  };
  private root?: Element;
  private scrolled = { top: 0, at: 0, speed: 0 };
  private frame = 0;

  /** Rows that are brief until they are drawn can wait while the list is flung. */
  constructor(private readonly canWait: boolean) {}

  watch(root: Element) {
    this.root = root;
    root.addEventListener('scroll', this.onScroll, { passive: true });
    const observe = (rootMargin: string, rows: Set<Element>) =>
      new IntersectionObserver((entries) => this.sort(entries, rows), { root, rootMargin });
    this.observers = {
      undrawn: [observe(NEAR, this.near), observe(AHEAD, this.ahead)],
      drawn: [observe(FAR, this.far)],
    };
    for (const row of this.rows.keys()) this.observe(row);
  }

  add(row: Element, setDrawn: SetDrawn) {
    this.rows.set(row, setDrawn);
    this.observe(row);
  }

  remove(row: Element) {
    this.rows.delete(row);
    for (const rows of [this.drawn, this.near, this.ahead, this.far]) rows.delete(row);
    this.forget(row);
  }

  stop() {
    this.root?.removeEventListener('scroll', this.onScroll);
    cancelAnimationFrame(this.frame);
    this.frame = 0;
    for (const observer of Object.values(this.observers).flat()) observer.disconnect();
    this.observers = { undrawn: [], drawn: [] };
  }

  private readonly onScroll = () => {
    const { scrollTop: top = 0, clientHeight = 1 } = this.root ?? {};
    const at = performance.now();
    const screens = Math.abs(top - this.scrolled.top) / clientHeight;
    this.scrolled = { top, at, speed: (1000 * screens) / (at - this.scrolled.at) };
  };

  /** Each frame costs the browser a look at every row that is observed, for each observer. */
  private observe(row: Element) {
    const { drawn, undrawn } = this.observers;
    for (const observer of this.drawn.has(row) ? drawn : undrawn) observer.observe(row);
  }

  private forget(row: Element) {
    for (const observer of Object.values(this.observers).flat()) observer.unobserve(row);
  }

  /** Notes which rows have come near undrawn, or have gone far. */
  private sort(entries: IntersectionObserverEntry[], rows: Set<Element>) {
    for (const { target, isIntersecting, boundingClientRect } of entries) {
      const isDrawn = this.drawn.has(target);
      // Behind another screen, rows have no size: they are not far, only hidden.
      const isFar = !isIntersecting && boundingClientRect.height > 0;
      if (rows === this.far ? isDrawn && isFar : !isDrawn && isIntersecting) rows.add(target);
      else rows.delete(target);
    }
    this.frame ||= requestAnimationFrame(this.drawSome);
  }

  /** The rows that are most urgent. */
  private next() {
    const { speed, at } = this.scrolled;
    const isAtRest = performance.now() - at > REST;
    if (!isAtRest) return this.canWait && speed > FLUNG ? new Set<Element>() : this.near;
    return [this.near, this.ahead].find(({ size }) => size > 0) ?? this.far;
  }

  /** Some rows in each frame, so that none takes long. */
  private readonly drawSome = () => {
    // Behind another screen, rows have no height to keep. They are looked at anew when they return.
    this.frame = 0;
    if (!this.root?.clientHeight) return;
    const end = performance.now() + SHARE_OF_FRAME;
    for (let rows = this.next(); rows.size > 0 && performance.now() < end; rows = this.next()) {
      const isDrawn = rows !== this.far;
      const some = [...rows].slice(0, TOGETHER);
      flushSync(() => {
        for (const row of some) this.rows.get(row)?.(isDrawn);
      });
      for (const row of some) {
        for (const waiting of [this.near, this.ahead, this.far]) waiting.delete(row);
        if (isDrawn) this.drawn.add(row);
        else this.drawn.delete(row);
        this.forget(row);
        this.observe(row);
      }
    }
    const left = this.near.size + this.ahead.size + this.far.size;
    if (left > 0) this.frame = requestAnimationFrame(this.drawSome);
  };
}
