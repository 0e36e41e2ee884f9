/*
 * Joins the rating held in the store with the popup in which it is edited. Opening the popup first
 * reads the rating from the server, unless a draft or a known rating is already there. Each edit
 * goes to the store as a draft under the session's id, and saving sends that draft, so the popup
 * itself holds no text. The values handed back are taken from the draft before the stored rating,
 * which shows an edit at once.
 */
import { useState } from 'react';
import {
  getSessionRating,
  isRatingKnown,
  keepRatingDraft,
  sendRatingDraft,
} from '@/agenda/services/rating';
import type { DecoratedSession } from '@/agenda/types';
import type { RatingChange } from '@/engagement/types';
import { networkValidator } from '@/foundation/connection/connectivity';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useScreenNavigation } from '@/foundation/navigation/hooks';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors } from '@/foundation/texts';
import { showToast } from '@/foundation/toast';

/** What the person thinks of a session, for the popup in which they say so. */
export function useRating({ id: sessionId, absoluteStartTime }: DecoratedSession) {
  const dispatch = useStoreDispatch();
  const navigation = useScreenNavigation();
  const eventId = useStoreSelector(eventIdSelector);
  const isKnown = useStoreSelector(isRatingKnown);
  const rate = useStoreSelector(({ agenda }) => agenda.rate);
  const feedback = useStoreSelector(({ agenda }) => agenda.feedback);
  const draft = useStoreSelector(({ agenda }) => agenda.ratingDrafts[sessionId]);
  const opensAtStart = useStoreSelector(
    ({ agenda }) => agenda.agendaSettings.rateAfterSessionStart === true,
  );
  const [isReading, setIsReading] = useState(false);
  const [isRating, setIsRating] = useState(false);
  // A draft replaces both values together, so a draft without a rate shows none, even if the
  // stored rating has one.
  const shown = draft ?? { rate, feedback };

  async function read() {
    setIsReading(true);
    const hasCome = await dispatch(getSessionRating({ eventId, sessionId }));
    setIsReading(false);
    // The person may have left while the answer was on its way; then neither the popup nor the
    // error appears over another screen.
    if (!navigation.isFocused()) return;
    if (hasCome) setIsRating(true);
    else showToast(errors.generalErrorOnAction);
  }

  function openRatePopup() {
    if (draft || isKnown) setIsRating(true);
    else networkValidator(read);
  }

  function save() {
    setIsRating(false);
    dispatch(sendRatingDraft(sessionId));
  }

  function rateSession(change: RatingChange) {
    // The keys tell the changes apart: one with neither 'save' nor 'cancel' is an edit and brings
    // the rate and the text together.
    if ('save' in change) networkValidator(save);
    else if ('cancel' in change) {
      setIsRating(false);
      dispatch(keepRatingDraft(sessionId));
    } else {
      const { ratingIndex, ratingText } = change;
      dispatch(keepRatingDraft(sessionId, { rate: ratingIndex, feedback: ratingText }));
    }
  }

  // The start time is compared when the hook renders. With opensAtStart, a session at 10:00 is
  // disabled at 9:59 and enabled from 10:00 on; one without a start time is not disabled.
  return {
    ratingIndex: shown.rate,
    ratingText: shown.feedback,
    isRating,
    isDisabled: opensAtStart && absoluteStartTime !== null && absoluteStartTime > Date.now(),
    openRatePopup,
    isReading,
    rateSession,
  };
}
