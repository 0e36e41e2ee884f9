/*
 * Wraps its children in a hidden switch that opens the developer settings. In other builds the
 * children come back as they are, without anything that listens for presses.
 */
import { type ReactNode, useState } from 'react';
import { lazyPiece } from '@/components/screen/lazyScreen';
import { DEVELOPMENT_MODE } from '@/foundation/configuration/appConfig';
import { RapidPressable } from '@/login/components/RapidPressable';

const DevModal = lazyPiece(async () => (await import('@/components/developer/DevModal')).DevModal);

/** In a build for developers, five quick presses open their settings. */
export function DeveloperDoor({ children }: { children: ReactNode }) {
  const [isOpen, setIsOpen] = useState(false);
  // Stays true after the first opening: the modal's code isn't asked for before, and the modal
  // remains mounted when it is closed.
  const [wasOpened, setWasOpened] = useState(false);
  if (!DEVELOPMENT_MODE) return children;

  function open() {
    setIsOpen(true);
    setWasOpened(true);
  }
  return (
    <>
      <RapidPressable onRapidPress={open}>{children}</RapidPressable>
      {wasOpened ? <DevModal isVisible={isOpen} closeModal={() => setIsOpen(false)} /> : null}
    </>
  );
}
