import { type ComponentType, lazy, Suspense, useState } from 'react';
import { DumpLoader } from '@/components/loaders/DumpLoader';
import { useTheme } from '@/foundation/theme/useTheme';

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

/**
 * Something whose code a browser fetches when it is first drawn, so that the start stays light.
 * `loadAhead` fetches it before that, and it then shows without a moment's wait.
 */
export function lazyPiece<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Loading: ComponentType = () => null,
) {
  let Loaded: ComponentType<Props> | undefined;
  const loadAhead = async () => {
    Loaded ??= await insist(load);
    return { default: Loaded };
  };
  const Late = lazy(loadAhead);
  function Piece(props: Props) {
    const [Shown] = useState(() => Loaded ?? Late);
    return (
      <Suspense fallback={<Loading />}>
        <Shown {...props} />
      </Suspense>
    );
  }
  return Object.assign(Piece, { loadAhead });
}

const ScreenLoader = () => <DumpLoader backgroundColor={useTheme().colors.backgroundSkinColor} />;

export const lazyScreen = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  lazyPiece(load, ScreenLoader);
