import { type ComponentType, lazy, Suspense } from 'react';
import { DumpLoader } from '@/components/DumpLoader';

/** Something whose code a browser fetches when it is first drawn, so that the start stays light. */
export function lazyPiece<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Loading: ComponentType = () => null,
) {
  const Piece = lazy(async () => ({ default: await load() }));
  return (props: Props) => (
    <Suspense fallback={<Loading />}>
      <Piece {...props} />
    </Suspense>
  );
}

export const lazyScreen = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  lazyPiece(load, DumpLoader);
