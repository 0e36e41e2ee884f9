import type { RootNavigation } from '@/foundation/navigation/types';
import { setToastRef } from '@/foundation/toast';

/** What a flow told the person in toasts, oldest first. */
export const toasts: string[] = [];
setToastRef({
  showMessage: (text) => void toasts.push(String(text)),
  show: () => {},
  close: () => {},
});

const navigate = jest.fn<void, Parameters<RootNavigation['navigate']>>();

/** For flows that lead somewhere. */
export const navigation = { navigate, canGoBack: () => false, goBack: () => {} };

/** Where they led, in this order: the screen, or the stack where no screen was named. */
export const openedScreens = () =>
  navigate.mock.calls.map(([stack, params]) => (params as { screen?: string })?.screen ?? stack);

beforeEach(() => {
  toasts.length = 0;
  navigate.mockClear();
});
