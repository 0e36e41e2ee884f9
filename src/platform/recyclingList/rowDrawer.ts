import { flushSync } from 'react-dom';

// Decides which rows of a long list the browser draws. The others are empty boxes of their height.

/** How far from the screen a row is drawn, and from where on it is emptied again. */
const NEAR = '200% 0px';
const FAR = '1000% 0px';
/** Milliseconds of a frame in which rows are drawn. */
const SHARE_OF_FRAME = 5;
/** Rows that are drawn in one go, since each go looks through the whole app. */
const TOGETHER = 2;

export type RowHandle = { draw(): void; empty(): void };

export class RowDrawer {
  private readonly rows = new Map<Element, RowHandle>();
  private readonly waiting = new Set<Element>();
  private observers: IntersectionObserver[] = [];
  private frame = 0;

  watch(root: Element) {
    this.observers = [
      new IntersectionObserver((entries) => this.findNear(entries), { root, rootMargin: NEAR }),
      new IntersectionObserver((entries) => this.findFar(entries), { root, rootMargin: FAR }),
    ];
    for (const row of this.rows.keys()) this.observe(row);
  }

  add(row: Element, handle: RowHandle) {
    this.rows.set(row, handle);
    this.observe(row);
  }

  remove(row: Element) {
    this.rows.delete(row);
    this.waiting.delete(row);
    for (const observer of this.observers) observer.unobserve(row);
  }

  stop() {
    cancelAnimationFrame(this.frame);
    for (const observer of this.observers) observer.disconnect();
    this.observers = [];
  }

  private observe(row: Element) {
    for (const observer of this.observers) observer.observe(row);
  }

  private findNear(entries: IntersectionObserverEntry[]) {
    for (const { target, isIntersecting } of entries) {
      if (isIntersecting) this.waiting.add(target);
      else this.waiting.delete(target);
    }
    if (this.waiting.size > 0 && !this.frame) this.frame = requestAnimationFrame(this.drawSome);
  }

  private findFar(entries: IntersectionObserverEntry[]) {
    for (const { target, isIntersecting, boundingClientRect } of entries) {
      // Behind another screen, rows have no size: they are not far, only hidden.
      if (!isIntersecting && boundingClientRect.height > 0) this.rows.get(target)?.empty();
    }
  }

  /** Some rows in each frame, so that none takes long. */
  private readonly drawSome = () => {
    const end = performance.now() + SHARE_OF_FRAME;
    while (this.waiting.size > 0 && performance.now() < end) {
      const next = [...this.waiting].slice(0, TOGETHER);
      for (const row of next) this.waiting.delete(row);
      flushSync(() => {
        for (const row of next) this.rows.get(row)?.draw();
      });
    }
    this.frame = this.waiting.size > 0 ? requestAnimationFrame(this.drawSome) : 0;
  };
}
