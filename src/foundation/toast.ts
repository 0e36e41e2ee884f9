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

/** A place on screen where toasts appear. It registers itself while it is mounted. */
export type ToastHost = {
  showMessage(message: ToastMessage, options: Required<ToastOptions>): void;
  show(view: ReactElement, duration?: number): void;
  close(): void;
};

let host: ToastHost | null = null;
/**
 * Dialogs lie over the app's own place, and bring one each. All of them show a toast, so that it
 * stays when the dialog closes.
 */
const placesInDialogs = new Set<ToastHost>();

export const setToastRef = (registered: ToastHost | null) => {
  host = registered;
};

export function addToastPlace(place: ToastHost) {
  placesInDialogs.add(place);
  return () => void placesInDialogs.delete(place);
}

const inAllPlaces = (show: (place: ToastHost) => void) =>
  [host, ...placesInDialogs].forEach((place) => {
    if (place) show(place);
  });

/** Without a host nothing is shown, and nothing is kept for later. */
export const showToast = (message: ToastMessage, options: ToastOptions = {}) =>
  inAllPlaces((place) =>
    place.showMessage(message, {
      duration: options.duration ?? 2000,
      isAnimated: options.isAnimated ?? false,
      showClose: options.showClose ?? false,
    }),
  );

export const showCustomToast = (view: ReactElement, duration?: number) =>
  inAllPlaces((place) => place.show(view, duration));

export const closeToast = () => inAllPlaces((place) => place.close());
