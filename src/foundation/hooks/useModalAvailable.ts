import {
  isEventSplashVisibleSelector,
  isOverAppLoaderVisibleSelector,
} from '@/foundation/navigation/appLoadingSlice';
import {
  isPopupVisibleSelector,
  isStayConnectedVisibleSelector,
} from '@/foundation/popup/selectors';
import type { RootState } from '@/foundation/store/types';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

export const MODAL_NAMES = {
  POPUP: 'popup',
  EVENT_SPLASH: 'eventSplash',
  OVER_APP_LOADER: 'overAppLoader',
  STAY_CONNECTED: 'stayConnected',
} as const;

type ModalName = (typeof MODAL_NAMES)[keyof typeof MODAL_NAMES];

const isVisible: Record<ModalName, (state: RootState) => boolean> = {
  popup: isPopupVisibleSelector,
  eventSplash: isEventSplashVisibleSelector,
  overAppLoader: isOverAppLoaderVisibleSelector,
  stayConnected: isStayConnectedVisibleSelector,
};

/** Whether the named one of the app's modals has the screen for itself. */
export const useModalAvailable = (name: ModalName) =>
  useStoreSelector((state) =>
    Object.values(MODAL_NAMES).every((other) => other === name || !isVisible[other](state)),
  );
