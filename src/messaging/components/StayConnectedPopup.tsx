/*
 * Shows a prompt only while three conditions from the store and the modal hook hold together, and
 * draws nothing otherwise. Accepting calls `enablePushNotifications` directly, declining
 * dispatches `HIDE_STAY_CONNECTED`, and a press outside does nothing. The component keeps no state
 * of its own: it goes away when one of the conditions turns false.
 */
import { Popup, TYPES } from '@/components/overlays/Popup';
import { eventIdSelector } from '@/foundation/event/selectors';
import { MODAL_NAMES, useModalAvailable } from '@/foundation/hooks/useModalAvailable';
import { isStayConnectedVisibleSelector } from '@/foundation/popup/selectors';
import { HIDE_STAY_CONNECTED } from '@/foundation/store/actionTypes';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { stayConnected } from '@/foundation/texts';
import { useTheme } from '@/foundation/theme/useTheme';
import { enablePushNotifications } from '@/messaging/actions';

/** Invites to get pushes, before the device asks by itself. Waits until nothing else is in front. */
export function StayConnectedPopup() {
  const dispatch = useStoreDispatch();
  const { colors } = useTheme();
  const isWanted = useStoreSelector(isStayConnectedVisibleSelector);
  const isAlone = useModalAvailable(MODAL_NAMES.STAY_CONNECTED);
  // Reduced to a boolean inside the selector, so a change from one event or person to another does
  // not alter the result; both ids have to be there.
  const isInside = useStoreSelector(
    (state) => Boolean(eventIdSelector(state)) && Boolean(state.userProfile.person.id),
  );
  // This return has to stay below the hooks, since React needs the same hooks in the same order on
  // every render.
  if (!isWanted || !isAlone || !isInside) return null;
  return (
    <Popup
      showPopup
      type={TYPES.prompt}
      title={stayConnected.stayConnected}
      message={stayConnected.makeSure}
      acceptBtnTxt={stayConnected.enablePush}
      cancelBtnTxt={stayConnected.notNow}
      onAccept={enablePushNotifications}
      onDecline={() => dispatch({ type: HIDE_STAY_CONNECTED })}
      onPressOut={() => {}}
      useDefaultColors={false}
      titleColor={colors.mainTitleColor}
      mainTextColor={colors.mainTextColor}
      backgroundColor={colors.backgroundCardsColor}
      acceptBtnMainColor={colors.mainColor}
      acceptBtnTxtColor={colors.buttonTextColor}
    />
  );
}
