// For browsers.

export const isModalOpen = () => document.querySelector('[aria-modal="true"]') !== null;

/** React Native's modals call their `onRequestClose` at this key, the one in front only. */
export const askModalToClose = () =>
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
