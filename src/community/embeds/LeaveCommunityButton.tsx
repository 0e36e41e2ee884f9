/*
 * Shows an icon button that opens the dialog for leaving, and draws nothing for somebody outside
 * the community. The membership itself is not touched here.
 */
import { isJoinedAnyCommunitySelector } from '@/community/memberSelectors';
import { openLeaveCommunityDialog } from '@/community/services/leaveCommunity';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

/** For the community tab's header, while the person is a member. */
export function LeaveCommunityButton() {
  // Both hooks run before the early return, as React needs the same ones at each render.
  const dispatch = useStoreDispatch();
  if (!useStoreSelector(isJoinedAnyCommunitySelector)) return null;
  return (
    <TertiaryButtonVesk
      name="logout-box-r-line-vesk"
      onPress={() => dispatch(openLeaveCommunityDialog())}
    />
  );
}
