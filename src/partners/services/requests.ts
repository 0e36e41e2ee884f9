import { networkValidator } from '@/foundation/connection/connectivity';
import { OFFER_TYPES, PARTNERS_CONTENT_TYPES } from '@/foundation/constants';
import { getEvent } from '@/foundation/event/selectors';
import { closePopup, openPopup } from '@/foundation/popup/actions';
import {
  ON_FOLLOW_OR_OFFER_START,
  ON_FOLLOW_OR_OFFER_SUCCESS,
} from '@/foundation/store/actionTypes';
import type { AsyncAction } from '@/foundation/store/types';
import { specialOfferPopup } from '@/foundation/texts';
import { trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackEvent } from '@/foundation/tracking/tracking';
import type { OfferType, Partner, PartnerType } from '@/partners/types';

/** Milliseconds for which a request shows as under way. */
const SENDING = 1000;

/** Asks a partner for a follow-up or its offer. Only this device remembers it: no call is made. */
export const onFollowOrOffer =
  (partnerId: Partner['id'], type: OfferType, contentType: PartnerType): AsyncAction =>
  (dispatch) => {
    dispatch({ type: ON_FOLLOW_OR_OFFER_START, payload: { partnerId, type } });
    setTimeout(() => {
      const payload = { partnerId, type, contentType };
      dispatch({ type: ON_FOLLOW_OR_OFFER_SUCCESS, payload });
    }, SENDING);
  };

/** Shows a sponsor's offer, and takes the person's interest in it. */
export const openSpecialOfferPopup =
  (partner: Partner): AsyncAction =>
  (dispatch, getState) => {
    const track = (action: string) =>
      trackEvent(action, trackingTypes.sponsor, getEvent(getState()), partner);

    function request() {
      const { SPECIAL_OFFER_REQUEST } = OFFER_TYPES;
      dispatch(onFollowOrOffer(partner.id, SPECIAL_OFFER_REQUEST, PARTNERS_CONTENT_TYPES.SPONSORS));
      track(trackingActions.imInterested);
      dispatch(closePopup());
    }
    function accept() {
      track(trackingActions.specialOffer);
      networkValidator(request); // offline, the popup stays
    }
    dispatch(
      openPopup({
        type: 'prompt',
        preTitle: `${partner['company-name'] ?? ''} ${specialOfferPopup.have}`.trim(),
        title: specialOfferPopup.specialOffer,
        message: partner['offer-text'],
        acceptBtnTxt: specialOfferPopup.interested,
        cancelBtnTxt: specialOfferPopup.noThanks,
        useDefaultColors: false,
        onAccept: accept,
        onDecline: () => dispatch(closePopup()),
      }),
    );
  };
