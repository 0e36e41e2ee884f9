import { useState } from 'react';
import { keepRatingDraft, sendRatingDraft } from '@/agenda/services/rating';
import type { DecoratedSession } from '@/agenda/types';
import type { RatingChange } from '@/engagement/types';
import { networkValidator } from '@/foundation/connection/connectivity';
import { useScreenNavigation } from '@/foundation/navigation/hooks';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

/** What the person thinks of a session, for the popup in which they say so. */
export function useRating({ id: sessionId, absoluteStartTime }: DecoratedSession) {
  const dispatch = useStoreDispatch();
  const navigation = useScreenNavigation();
  const rate = useStoreSelector(({ agenda }) => agenda.rate);
  const feedback = useStoreSelector(({ agenda }) => agenda.feedback);
  const draft = useStoreSelector(({ agenda }) => agenda.ratingDrafts[sessionId]);
  const opensAtStart = useStoreSelector(
    ({ agenda }) => agenda.agendaSettings.rateAfterSessionStart === true,
  );
  const [isRating, setIsRating] = useState(false);
  const [isSaving, setIsSaving] = useState(false);
  const shown = ((isRating || isSaving) && draft) || { rate, feedback };

  async function save() {
    setIsRating(false);
    setIsSaving(true);
    const isSaved = await dispatch(sendRatingDraft(sessionId));
    setIsSaving(false);
    if (!isSaved && navigation.isFocused()) setIsRating(true); // nothing that was typed is lost
  }

  function rateSession(change: RatingChange) {
    if ('save' in change) networkValidator(save);
    else if ('cancel' in change) {
      setIsRating(false);
      dispatch(keepRatingDraft(sessionId));
    } else {
      const { ratingIndex, ratingText } = change;
      dispatch(keepRatingDraft(sessionId, { rate: ratingIndex, feedback: ratingText }));
    }
  }

  return {
    ratingIndex: shown.rate,
    ratingText: shown.feedback,
    isRating,
    isDisabled: opensAtStart && absoluteStartTime !== null && absoluteStartTime > Date.now(),
    openRatePopup: () => setIsRating(true),
    rateSession,
  };
}
