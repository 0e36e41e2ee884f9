import { Popup } from '@/components/overlays/Popup';
import { popupSelector } from '@/foundation/popup/selectors';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { useTheme } from '@/foundation/theme/useTheme';

/** Draws what `openPopup` asked for, in the group's colours unless it was told otherwise. */
export function PopupHost() {
  const { component, componentProps, count, ...popup } = useStoreSelector(popupSelector);
  const { colors } = useTheme();
  if (!popup.showPopup) return null;
  return (
    <Popup
      key={count} // else a second tap would answer the next one
      {...popup}
      component={component ? () => component : undefined}
      titleColor={colors.mainTitleColor}
      mainTextColor={colors.mainTextColor}
      backgroundColor={colors.backgroundCardsColor}
      acceptBtnMainColor={colors.mainColor}
      acceptBtnTxtColor={colors.buttonTextColor}
    />
  );
}
