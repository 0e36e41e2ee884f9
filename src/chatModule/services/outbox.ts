import type { Place, UnsentMessage } from '@/chatModule/records';
import { draftKey, getUnsentMessages } from '@/chatModule/selectors';
import { report } from '@/chatModule/services/access';
import { createCell } from '@/chatModule/services/cell';
import {
  FORGET_UNSENT_MESSAGE,
  KEEP_CHAT_DRAFT,
  KEEP_UNSENT_MESSAGE,
} from '@/foundation/store/actionTypes';
import { getStore } from '@/foundation/store/storeHandle';
import type { StoreAction } from '@/foundation/store/types';
import { randomId } from '@/foundation/utilities/randomId';
import { ChatServiceError } from '@/platform/chatClient/types';

const dispatch = (action: StoreAction) => getStore()?.dispatch(action);

const isOutOfReach = (failure: unknown) =>
  !(failure instanceof ChatServiceError) || failure.status === undefined;

/** Sends what somebody wrote, in its order. Each message stays on the device until it is sent. */
export class Outbox {
  /** Those that are on their way. The others have failed, until they are tried again. */
  readonly onTheWay = createCell<readonly string[]>([]);
  private isSending = false;

  constructor(
    private readonly owner: string,
    private readonly deliver: (message: UnsentMessage) => Promise<void>,
  ) {}

  write(place: Place, text: string, created: number) {
    const { owner } = this;
    const message = { id: randomId(), text, created, owner, place };
    dispatch({ type: KEEP_UNSENT_MESSAGE, payload: message });
    dispatch({ type: KEEP_CHAT_DRAFT, payload: { key: draftKey(owner, place), text: '' } });
    this.send([message.id]);
  }

  /** Tries them again, or all that wait. The service knows a message that did reach it by its id. */
  async send(ids = this.waiting().map(({ id }) => id)) {
    this.onTheWay.set([...new Set([...this.onTheWay.get(), ...ids])]);
    if (this.isSending) return;
    this.isSending = true;
    for (let next = this.next(); next; next = this.next()) {
      const { id } = next;
      try {
        await this.deliver(next);
        dispatch({ type: FORGET_UNSENT_MESSAGE, payload: id });
      } catch (failure) {
        report(failure);
        // The others would only wait as long, and then come out of their order.
        if (isOutOfReach(failure)) this.onTheWay.set([]);
      }
      this.onTheWay.set(this.onTheWay.get().filter((one) => one !== id));
    }
    this.isSending = false;
  }

  private next() {
    return this.waiting().find(({ id }) => this.onTheWay.get().includes(id));
  }

  private waiting() {
    const store = getStore();
    const unsent = store ? getUnsentMessages(store.getState()) : [];
    return unsent.filter(({ owner }) => owner === this.owner);
  }
}
