import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useRecursiveTimeout } from '@/foundation/hooks/useRecursiveTimeout';

type Props = {
  /** Its failures don't stop the polling. */
  apiCall: () => unknown;
  /** Milliseconds from the end of a call to the next. */
  delay?: number;
  /** Calls at once whenever the screen gains the focus. */
  leading?: boolean;
  children?: ReactNode;
};

/** Calls again and again while its screen has the focus. */
export function WithPoller({ apiCall, delay = 1000, leading = false, children }: Props) {
  useRecursiveTimeout(apiCall, useIsFocused() ? delay : null, leading);
  return children;
}
