import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { toggleEventsSearch } from '@/events/actions';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';

/** Opens and closes the search over "My Events". */
export function SearchEventsButton() {
  const dispatch = useStoreDispatch();
  return (
    <TertiaryButtonVesk
      name="search-line-vesk"
      active={useStoreSelector((state) => Boolean(state.eventGroups.searchActive))}
      marginRight={HORIZONTAL_SCREEN_MARGIN_CURRENT}
      onPress={() => dispatch(toggleEventsSearch())}
    />
  );
}
