import { networkValidator } from '@/foundation/connection/connectivity';
import { OFFER_TYPES } from '@/foundation/constants';
import { getEvent } from '@/foundation/event/selectors';
import { sendEmail } from '@/foundation/links/sendEmail';
import type { AsyncAction } from '@/foundation/store/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { trackingActions } from '@/foundation/tracking/tables';
import { trackEvent } from '@/foundation/tracking/tracking';
import { partnerKinds } from '@/partners/kinds';
import { followUpMail } from '@/partners/services/followUpMail';
import { onFollowOrOffer, requestOffer, trackRequest } from '@/partners/services/requests';
import type { MarkedPartner, OfferType, PartnerType } from '@/partners/types';

const { FOLLOW_UP_REQUEST, SPECIAL_OFFER_REQUEST } = OFFER_TYPES;

/** Asks the partner to get in touch, and writes to it where that is wanted. */
const followUp =
  (partner: MarkedPartner, contentType: PartnerType, withMail: boolean): AsyncAction =>
  (dispatch, getState) => {
    const event = getEvent(getState());
    if (partner.followUpRequest === undefined) {
      dispatch(onFollowOrOffer(partner.id, FOLLOW_UP_REQUEST, contentType));
    }
    trackEvent(trackingActions.followUp, partnerKinds[contentType].trackingType, event, partner);
    trackRequest(partner, FOLLOW_UP_REQUEST, contentType);
    if (!withMail) return;
    const { firstName, lastName, userProfileData } = getState().userProfile;
    sendEmail(followUpMail(partner, event.name, { ...userProfileData, firstName, lastName }));
  };

/** What somebody can ask a partner for, and how far that has come. */
export function useRequests(partner: MarkedPartner, contentType: PartnerType) {
  const dispatch = useStoreDispatch();
  const { isLoadingFollowOrOffer, loadingFollowOrOfferType } = useStoreSelector(
    (state) => state.partners,
  );
  const stateOf = (kind: OfferType) => ({
    isRequested: partner[kind] !== undefined,
    isRequesting: isLoadingFollowOrOffer === partner.id && loadingFollowOrOfferType === kind,
  });
  const ask = (withMail: boolean) => () =>
    networkValidator(() => dispatch(followUp(partner, contentType, withMail)));
  return {
    followUp: { ...stateOf(FOLLOW_UP_REQUEST), request: ask(false) },
    offer: {
      ...stateOf(SPECIAL_OFFER_REQUEST),
      request: () => dispatch(requestOffer(partner)),
    },
    writeMail: ask(true),
  };
}
