import { useCallback, useRef, useState } from 'react';

/** Points that somebody has to scroll one way. */
const FAR = 192;

/** Whether the header shows: it goes while the list is read on, and comes on the way back. */
export function useHeaderOnScroll(opening: number) {
  /** The opening of the list in which it went: a new list begins with its header. */
  const [hiddenIn, setHiddenIn] = useState<number>();
  const way = useRef(0);

  const onScrollBy = useCallback(
    (distance: number, isAtTop: boolean) => {
      way.current += distance;
      if (Math.abs(way.current) < FAR && !isAtTop) return;
      setHiddenIn(way.current > 0 && !isAtTop ? opening : undefined);
      way.current = 0;
    },
    [opening],
  );
  return { isShown: hiddenIn !== opening, onScrollBy };
}
