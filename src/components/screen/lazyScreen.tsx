import { type ComponentType, lazy, Suspense } from 'react';
import { DumpLoader } from '@/components/loaders/DumpLoader';

/** Milliseconds. */
const PAUSE = 3000;

/** In a full hall the first try may fail. What still can't be had after a minute is a fault. */
async function insist<Result>(load: () => Promise<Result>, tries = 20): Promise<Result> {
  try {
    return await load();
  } catch (error) {
    if (tries <= 1) throw error;
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
    return insist(load, tries - 1);
  }
}

/** Something whose code a browser fetches when it is first drawn, so that the start stays light. */
export function lazyPiece<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Loading: ComponentType = () => null,
) {
  const Piece = lazy(async () => ({ default: await insist(load) }));
  return (props: Props) => (
    <Suspense fallback={<Loading />}>
      <Piece {...props} />
    </Suspense>
  );
}

export const lazyScreen = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  lazyPiece(load, DumpLoader);
