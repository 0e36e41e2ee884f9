import type { ReactElement } from 'react';

/** Keeps a toast until the person closes it or the next one takes its place. */
export const UNTIL_CLOSED = Number.POSITIVE_INFINITY;

export type ToastOptions = {
  /** Milliseconds. */
  duration?: number;
  isAnimated?: boolean;
  showClose?: boolean;
};

/** A toast with a view of its own. The host draws it, so that code without views can ask for it. */
export type ToastKind = 'poorConnectivity';

export type ToastMessage = string | ReactElement | { kind: ToastKind };

/** The one place on screen where toasts appear. It registers itself while it is mounted. */
export type ToastHost = {
  showMessage(message: ToastMessage, options: Required<ToastOptions>): void;
  show(view: ReactElement, duration?: number): void;
  close(): void;
};

let host: ToastHost | null = null;

export const setToastRef = (registered: ToastHost | null) => {
  host = registered;
};

/** Without a host nothing is shown, and nothing is kept for later. */
export const showToast = (message: ToastMessage, options: ToastOptions = {}) =>
  host?.showMessage(message, {
    duration: options.duration ?? 2000,
    isAnimated: options.isAnimated ?? false,
    showClose: options.showClose ?? false,
  });

export const showCustomToast = (view: ReactElement, duration?: number) =>
  host?.show(view, duration);

export const closeToast = () => host?.close();
