import type { ReactNode } from 'react';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';

type Screen = ReturnType<typeof useOrientationChange>;
type Props<Rest> = Rest & { children: (inputs: Screen & Rest) => ReactNode };

/** Draws its child with the size of the screen, again after each turn of the device. */
export function OrientationChange<Rest extends object>({ children, ...rest }: Props<Rest>) {
  const screen = useOrientationChange();
  return children({ ...screen, ...(rest as unknown as Rest) });
}
