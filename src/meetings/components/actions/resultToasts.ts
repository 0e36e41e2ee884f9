/*
 * Builds the short messages shown after a meeting is accepted, declined or cancelled, or when that
 * fails, and hands them to showMeetingToast.
 */
import { singleMeeting as texts } from '@/foundation/texts';
import { showMeetingToast } from '@/meetings/components/showMeetingToast';

/**
 * Empty parts are dropped before joining, so 'a', undefined, 'b' becomes 'a b' with a single
 * space.
 */
const inWords = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(' ');

// What became of an answer to a meeting. A name that isn't known is left out.

export const showAcceptSuccessToast = (firstName: string | undefined, openChat: () => void) =>
  showMeetingToast({
    text: inWords(texts.acceptSuccess1, firstName, texts.acceptSuccess2),
    underlinedText: inWords(texts.acceptSuccessChat, firstName),
    onPress: openChat,
  });

/**
 * A decline that worked still uses the error type, as a cancellation does.
 */
export const showDeclineSuccessToast = (name?: string) =>
  showMeetingToast({
    type: 'error',
    text: inWords(texts.declineSuccess1, name, texts.declineSuccess2),
  });

export const showCancelSuccessToast = (name?: string) =>
  showMeetingToast({
    type: 'error',
    text: inWords(texts.cancelSuccess1, name, texts.cancelSuccess2),
  });

export const showErrorToast = (text: string) => showMeetingToast({ type: 'error', text });
