import type { RecyclingListProps } from './types';

type Listeners = Pick<
  RecyclingListProps<unknown>,
  'onStartReached' | 'onEndReached' | 'onVisibleChange' | 'onScrollBy'
>;

/** Screens from the end of a list at which it is told that the end is near. */
const NEAR_END = 2;

/** Points. Who is no further from the end of a list that follows it has read to the end. */
const AT_END = 40;

/** Beyond the end nothing scrolls, but somebody may try: what failed to come is asked for again. */
const PUSHES = ['touchstart', 'wheel'] as const;

/** Holds the row that somebody reads where it is, and tells what can be seen. */
export class ListPlace {
  tell: Listeners = {};
  /** Screens from an end at which the list is told of it while somebody scrolls. */
  reach = NEAR_END;
  private root?: HTMLElement;
  private rows?: HTMLElement;
  private keys: string[] = [];
  /**
   * The topmost row that begins in sight, and how far below the top of the screen: one that is cut
   * off may grow above what is read. If there is none, the one that covers the screen.
   */
  private anchor?: { row: HTMLElement; top: number };
  private offset = 0;
  /** Where the list begins, until it has been in sight. */
  private first?: HTMLElement | 'end';
  private followsEnd = false;
  private isAtEnd = false;
  private found = 0;
  private visible = '';
  private sizes?: ResizeObserver;

  /** Begins at a row, or at the end, which it then follows. */
  watch(root: HTMLElement, rows: HTMLElement, first: number | 'end') {
    this.root = root;
    this.rows = rows;
    this.followsEnd = first === 'end';
    // A list that begins with its first row just stays at its top, whichever row that is by then.
    if (first !== 0) this.first = first === 'end' ? first : (rows.children[first] as HTMLElement);
    root.addEventListener('scroll', this.onScroll, { passive: true });
    for (const type of PUSHES) root.addEventListener(type, this.onPush, { passive: true });
    // Of the header too: it stands above the rows.
    this.sizes = new ResizeObserver(() => this.keep());
    this.sizes.observe(rows.parentElement ?? rows);
    if (this.followsEnd) this.sizes.observe(root); // the keyboard takes some of it
    this.keep();
  }

  stop() {
    this.root?.removeEventListener('scroll', this.onScroll);
    for (const type of PUSHES) this.root?.removeEventListener(type, this.onPush);
    this.sizes?.disconnect();
  }

  /** The rows have changed, and are laid out. */
  takeRows(keys: string[], followsStart: boolean) {
    const [first] = this.keys;
    const isPutBefore = first !== undefined && keys.indexOf(first) > 0;
    this.keys = keys;
    this.keep(isPutBefore && !followsStart);
  }

  scrollToKey(key: string) {
    const row = this.rows?.children[this.keys.indexOf(key)] as HTMLElement | undefined;
    if (!row || !this.root) return;
    this.root.scrollTop = this.topOf(row);
    this.note();
  }

  scrollToEnd() {
    if (!this.root) return;
    this.root.scrollTop = this.root.scrollHeight;
    this.note();
  }

  tellEnds(screens = NEAR_END) {
    if (!this.root) return;
    const { scrollTop, scrollHeight, clientHeight } = this.root;
    if (clientHeight === 0) return; // another screen is in front
    const near = screens * clientHeight;
    if (scrollHeight - scrollTop - clientHeight < near) this.tell.onEndReached?.();
    if (scrollTop < near) this.tell.onStartReached?.();
  }

  private readonly onScroll = () => {
    const { scrollTop = 0 } = this.root ?? {};
    const distance = scrollTop - this.offset;
    // The list tells also of its own scrolling, and rows may have got another height since.
    if (distance === 0) this.keep();
    else this.note();
    this.tellEnds(distance === 0 ? NEAR_END : this.reach);
    if (distance !== 0) this.tell.onScrollBy?.(distance, scrollTop <= 0);
  };

  private readonly onPush = () => this.tellEnds();

  private topOf(row: HTMLElement) {
    return (this.rows?.offsetTop ?? 0) + row.offsetTop;
  }

  /** What has grown or shrunk above the anchor moves the list, not the anchor. */
  private keep(isPutBefore = false) {
    const { root, anchor } = this;
    if (!root || root.clientHeight === 0) return;
    if (this.first) this.begin(root, this.first);
    else if (this.followsEnd && this.isAtEnd) root.scrollTop = root.scrollHeight;
    else if (anchor?.row.isConnected && (root.scrollTop > 0 || isPutBefore)) {
      const moved = this.topOf(anchor.row) - root.scrollTop - anchor.top;
      if (moved !== 0) root.scrollTop += moved;
    }
    this.note();
  }

  private begin(root: HTMLElement, first: HTMLElement | 'end') {
    if (first === 'end') root.scrollTop = root.scrollHeight;
    else if (first.previousElementSibling) root.scrollTop = this.topOf(first);
    this.first = undefined;
  }

  private note() {
    const { root, rows } = this;
    if (!root || !rows || root.clientHeight === 0) return;
    const { scrollTop, clientHeight, scrollHeight } = root;
    this.offset = scrollTop;
    this.isAtEnd = scrollHeight - scrollTop - clientHeight <= AT_END;
    const first = this.indexAt(scrollTop);
    const last = this.indexAt(scrollTop + clientHeight);
    const held = [first, Math.min(first + 1, last)].map((at) => rows.children[at] as HTMLElement);
    // A browser rounds to the screen's own points: by less than one of ours.
    const row = held.find((one) => one && this.topOf(one) > scrollTop - 1) ?? held[0];
    this.anchor = row && { row, top: this.topOf(row) - scrollTop };
    if (!this.tell.onVisibleChange) return;
    const keys = this.keys.slice(first, last + 1);
    const visible = keys.join();
    if (visible === this.visible) return;
    this.visible = visible;
    this.tell.onVisibleChange(keys);
  }

  /** The last row that begins at or above a height of the list. It is seldom far from the last one found. */
  private indexAt(height: number) {
    const { children = [], offsetTop = 0 } = this.rows ?? {};
    const isAbove = (index: number) =>
      (children[index] as HTMLElement).offsetTop <= height - offsetTop;
    let index = Math.min(this.found, children.length - 1);
    while (index > 0 && !isAbove(index)) index -= 1;
    while (index + 1 < children.length && isAbove(index + 1)) index += 1;
    this.found = Math.max(index, 0);
    return this.found;
  }
}
