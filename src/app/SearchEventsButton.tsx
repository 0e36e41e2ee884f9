/*
 * A button whose lit state is read from the store and whose press dispatches the toggle, so it
 * keeps no state of its own and changes only when the store does.
 */
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { toggleEventsSearch } from '@/events/actions';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

/** Opens and closes the search over "My Events". */
export function SearchEventsButton() {
  const dispatch = useStoreDispatch();
  return (
    <TertiaryButtonVesk
      name="search-line-vesk"
      active={useStoreSelector((state) => Boolean(state.eventGroups.searchActive))}
      marginRight={0}
      onPress={() => dispatch(toggleEventsSearch())}
    />
  );
}
