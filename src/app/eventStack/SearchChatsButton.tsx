/*
 * A search button for the inbox that is drawn only while the store holds at least one chat. The
 * store also holds whether the search is open, and a press just dispatches the toggle.
 */
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { useTheme } from '@/foundation/theme/useTheme';
import { toggleChatsSearch } from '@/messaging/actions';

/** Opens and closes the search over the inbox, once there is something to search. */
export function SearchChatsButton() {
  const dispatch = useStoreDispatch();
  const { colors } = useTheme();
  const isActive = useStoreSelector((state) => state.inbox.searchChatsActive);
  const hasChats = useStoreSelector((state) => state.inbox.chats.length > 0);

  // Must stay below the hooks: returning earlier would change their number between renders once
  // the first chat arrives, which React does not allow.
  if (!hasChats) return null;
  return (
    <TertiaryButtonVesk
      name="search-line-vesk"
      marginRight={0}
      active={isActive}
      mainColor={colors.mainColor}
      buttonTextColor={colors.mainTextColor}
      onPress={() => dispatch(toggleChatsSearch())}
    />
  );
}
