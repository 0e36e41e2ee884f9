import { chat } from '@/foundation/texts';

/** "3 Replies". Where there are none, the way to the first. */
export const repliesText = (count = 0) =>
  count > 0 ? `${count} ${count === 1 ? chat.singleReply : chat.pluralReply}` : chat.singleReply;
