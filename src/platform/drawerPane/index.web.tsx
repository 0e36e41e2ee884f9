import { useEffect, useRef } from 'react';
import { View, type ViewStyle } from 'react-native';
import { nodeOf } from '@/platform/nodeOf';
import { askModalToClose, isModalOpen } from '@/platform/openModal';
import type { DrawerPaneProps } from './types';

/** Closing, it stays as long as the drawer slides, so that it doesn't slide away empty. */
const lookOf = (isOpen: boolean) =>
  ({
    flex: 1,
    visibility: isOpen ? 'visible' : 'hidden',
    transitionProperty: 'visibility',
    transitionDuration: isOpen ? '0s' : '0.3s',
  }) as ViewStyle;

/** From the moment at which it begins to close: what is pressed then was meant for the page. */
const outOfReach = { inert: true, 'aria-hidden': true };

/** The drawer closes at this key, too, while a dialog lies over it. */
function leaveKeyToModal(event: KeyboardEvent) {
  if (event.key !== 'Escape' || !isModalOpen()) return;
  event.stopPropagation();
  askModalToClose();
}

/** The kit puts the page beside the drawer, and under what darkens it. */
function pageBeside(pane: Element) {
  let drawer: Element | null = pane;
  while (drawer && !drawer.nextElementSibling) drawer = drawer.parentElement;
  return drawer?.nextElementSibling?.firstElementChild;
}

/** Holds the keyboard in the open drawer, and takes it back to where it was. */
function holdFocus(pane: HTMLElement) {
  const before = document.activeElement;
  const page = pageBeside(pane);
  page?.toggleAttribute('inert', true);
  pane.querySelector<HTMLElement>('button, [tabindex="0"]')?.focus({ preventScroll: true });
  document.body.addEventListener('keyup', leaveKeyToModal, true);
  return () => {
    document.body.removeEventListener('keyup', leaveKeyToModal, true);
    page?.toggleAttribute('inert', false);
    if (before instanceof HTMLElement) before.focus({ preventScroll: true });
  };
}

export function DrawerPane({ isOpen, children }: DrawerPaneProps) {
  const pane = useRef<View>(null);
  useEffect(() => {
    if (isOpen && pane.current) return holdFocus(nodeOf(pane.current));
  }, [isOpen]);
  return (
    <View ref={pane} {...(isOpen ? null : outOfReach)} style={lookOf(isOpen)}>
      {children}
    </View>
  );
}
