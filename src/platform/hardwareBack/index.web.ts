import { followBrowserBack, leaveApp } from '@/platform/browserHistory';
import type { HardwareBack } from './types';

let listeners: (() => void)[] = [];

const isModalOpen = () => document.querySelector('[aria-modal="true"]') !== null;

/** React Native's modals call their `onRequestClose` at this key, the one in front only. */
const askModalToClose = () => document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));

export const hardwareBack: HardwareBack = {
  listen(listener) {
    listeners.push(listener);
    return () => {
      listeners = listeners.filter((other) => other !== listener);
    };
  },
  byDefault: (listener) =>
    followBrowserBack(() => (isModalOpen() ? askModalToClose : (listeners.at(-1) ?? listener))()),
  leaveApp,
  askToLeave({ text }) {
    if (window.confirm(text)) leaveApp();
  },
};
