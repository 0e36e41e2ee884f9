/*
 * Gives each browser back to one taker: an open modal, else the latest listener, else the default.
 * Calling listen only fills the list; the presses come in through byDefault.
 */
import { followBrowserBack, leaveApp } from '@/platform/browserHistory';
import { askModalToClose, isModalOpen } from '@/platform/openModal';
import type { HardwareBack } from './types';

let listeners: (() => void)[] = [];

export const hardwareBack: HardwareBack = {
  listen(listener) {
    listeners.push(listener);
    return () => {
      listeners = listeners.filter((other) => other !== listener);
    };
  },
  // Chosen anew at each press, so modals and listeners that came or went since then count.
  byDefault: (listener) =>
    followBrowserBack(() => (isModalOpen() ? askModalToClose : (listeners.at(-1) ?? listener))()),
  leaveApp,
  askToLeave({ text }) {
    if (window.confirm(text)) leaveApp();
  },
};
