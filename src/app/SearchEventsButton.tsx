import { useDispatch } from 'react-redux';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { toggleEventsSearch } from '@/events/actions';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import {
  TARVOMAIN_COLOR_CURRENT,
  TARVOMAIN_SMALL_TEXT_COLOR_CURRENT,
} from '@/foundation/theme/colors';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

/** Opens and closes the search over "My Events". */
export function SearchEventsButton({ useDefaultColor = false }: { useDefaultColor?: boolean }) {
  const dispatch = useDispatch();
  const { colors } = useTheme();
  const isActive = useStoreSelector((state) => Boolean(state.eventGroups.searchActive));

  return (
    <TertiaryButtonVesk
      name="search-line-vesk"
      active={isActive}
      marginRight={HORIZONTAL_SCREEN_MARGIN_CURRENT}
      mainColor={useDefaultColor ? TARVOMAIN_COLOR_CURRENT : colors.mainColor}
      buttonTextColor={useDefaultColor ? TARVOMAIN_SMALL_TEXT_COLOR_CURRENT : colors.mainTextColor}
      onPress={() => dispatch(toggleEventsSearch())}
    />
  );
}
