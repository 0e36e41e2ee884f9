import type { Destination } from '@/foundation/navigation/types';
import { setToastRef } from '@/foundation/toast';

/** What a flow told the person in toasts, oldest first. */
export const toasts: string[] = [];
setToastRef({
  showMessage: (text) => void toasts.push(String(text)),
  show: () => {},
  close: () => {},
});

const navigate = jest.fn<void, Destination>();

/** For flows that lead somewhere. */
export const navigation = { navigate, canGoBack: () => false, goBack: () => {} };

/** The screen, or the stack where no screen was named. */
export const screenOf = ([name, params]: Destination) =>
  params && 'screen' in params ? params.screen : name;

/** Where they led, in this order. */
export const openedScreens = () => navigate.mock.calls.map(screenOf);

beforeEach(() => {
  toasts.length = 0;
  navigate.mockClear();
});
