import { useEffect, useMemo } from 'react';
import { usePopupInFront } from '@/community/components/matchmaking/usePopupInFront';
import { PromoteUploadImage, skipPicture } from '@/community/components/PromoteUploadImage';
import { getImageUploadPromoShown } from '@/community/matchmakingSelectors';
import { personSelector } from '@/community/selectors';
import { goToCommunity } from '@/community/services/classicMembership';
import { setJoinStep } from '@/community/services/venuePeople';
import { useIsVenueCommunityEnabled } from '@/foundation/event/selectors';
import type { PopupDescription } from '@/foundation/popup/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { community } from '@/foundation/texts';

function Promotion() {
  const dispatch = useStoreDispatch();
  const popup = useMemo<PopupDescription>(
    () => ({
      title: community.oneMore,
      component: <PromoteUploadImage />,
      useDefaultColors: false,
      onAccept: null,
      onDecline: null,
      onPressOut: () => dispatch(skipPicture()),
    }),
    [dispatch],
  );
  usePopupInFront(popup);
  return null;
}

/** Asks new members for a picture, unless they have one or were asked before. */
export function JoinStep2() {
  const dispatch = useStoreDispatch();
  const isVenue = useIsVenueCommunityEnabled();
  const wasAsked = useStoreSelector(getImageUploadPromoShown);
  const hasPicture = useStoreSelector((state) => Boolean(personSelector(state)?.photoUrl));
  const isDone = wasAsked || hasPicture;

  useEffect(() => {
    if (isDone) dispatch(isVenue ? setJoinStep(3) : goToCommunity());
  }, [dispatch, isDone, isVenue]);

  return isDone ? null : <Promotion />;
}
