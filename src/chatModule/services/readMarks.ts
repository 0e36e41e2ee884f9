import type { Place } from '@/chatModule/records';

/** Milliseconds. In a busy channel each message would be marked for itself. */
const PAUSE = 1000;

/** Tells the service what the person has read. */
export class ReadMarks {
  private place?: Place;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(private readonly tell: (place: Place) => void) {}

  markSoon(place: Place) {
    this.place = place;
    this.timer ??= setTimeout(() => this.mark(), PAUSE);
  }

  mark() {
    clearTimeout(this.timer);
    this.timer = undefined;
    if (this.place) this.tell(this.place);
    this.place = undefined;
  }
}
