import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { closePopup, openPopup } from '@/foundation/popup/actions';
import type { PopupDescription } from '@/foundation/popup/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';

/**
 * Opens a popup while the screen around the caller is in front, and takes it along when that goes.
 * `popup` stays the same object. Gives a way to open it again, since the back button closes it.
 */
export function usePopupInFront(popup: PopupDescription) {
  const dispatch = useStoreDispatch();
  const open = useCallback(() => dispatch(openPopup(popup)), [dispatch, popup]);
  useFocusEffect(
    useCallback(() => {
      open();
      return () =>
        dispatch((_, getState) => {
          if (getState().popup.component === popup.component) dispatch(closePopup());
        });
    }, [dispatch, open, popup]),
  );
  return open;
}
