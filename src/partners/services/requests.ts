/*
 * Handles a person's requests to partners: marking them in the store, tracking them, and the popup
 * that presents a sponsor's offer. Accepting in the popup is tracked first; then, if the
 * connection check lets it through, requestOffer tracks and starts the request and the popup
 * closes. The request itself is two actions with a pause between them, which the partners reducer
 * turns into a loading state and then a mark.
 */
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
import snowplowTracking, { events } from '@/foundation/tracking/collector';
import { trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackEvent } from '@/foundation/tracking/tracking';
import { safeStringify } from '@/foundation/utilities/json';
import type { OfferType, Partner, PartnerType } from '@/partners/types';

/** Milliseconds for which a request shows as under way. */
const SENDING = 1000;

/** Asks a partner for a follow-up or its offer. Only this device remembers it: no call is made. */
export const onFollowOrOffer =
  (partnerId: Partner['id'], type: OfferType, contentType: PartnerType): AsyncAction =>
  (dispatch) => {
    dispatch({ type: ON_FOLLOW_OR_OFFER_START, payload: { partnerId, type } });
    // The action returns at once and the mark follows later. The second payload also carries
    // contentType, since the reducer needs it to pick the record for the mark.
    setTimeout(() => {
      const payload = { partnerId, type, contentType };
      dispatch({ type: ON_FOLLOW_OR_OFFER_SUCCESS, payload });
    }, SENDING);
  };

/**
 * Gives the collector's own name for each type of request; a new type needs an entry here to be
 * tracked by name.
 */
const collectorNames = {
  [OFFER_TYPES.FOLLOW_UP_REQUEST]: events.EVENT_AREA.PARTNER_FOLLOW_UP,
  [OFFER_TYPES.SPECIAL_OFFER_REQUEST]: events.EVENT_AREA.PARTNER_SPECIAL_OFFER,
};

/**
 * The partner's details travel as one JSON text in the description of the click.
 */
export const trackRequest = (partner: Partner, type: OfferType, contentType: PartnerType) =>
  snowplowTracking.trackButtonClick({
    button_type: collectorNames[type],
    description: safeStringify({
      partner_id: partner.id,
      partner_name: partner['company-name'],
      partner_type: contentType,
    }),
  });

/** Takes the person's interest in a sponsor's offer. */
export const requestOffer =
  (partner: Partner): AsyncAction =>
  (dispatch, getState) => {
    // The const tuple keeps the exact values and their order, so that it can be spread as the last
    // two arguments of both calls below.
    const asked = [OFFER_TYPES.SPECIAL_OFFER_REQUEST, PARTNERS_CONTENT_TYPES.SPONSORS] as const;
    trackRequest(partner, ...asked);
    dispatch(onFollowOrOffer(partner.id, ...asked));
    // The event is read when the request is made, so it is the one open at that moment.
    const event = getEvent(getState());
    trackEvent(trackingActions.imInterested, trackingTypes.sponsor, event, partner);
  };

/** Shows a sponsor's offer, and takes the person's interest in it. */
export const openSpecialOfferPopup =
  (partner: Partner): AsyncAction =>
  (dispatch, getState) => {
    // Runs only once the connection check calls it, so the mark and the closing of the popup
    // depend on it.
    function request() {
      dispatch(requestOffer(partner));
      dispatch(closePopup());
    }
    // The acceptance is tracked before the connection is checked, so it is reported even if the
    // request doesn't go ahead. Each further tap on accept reports it again.
    function accept() {
      const event = getEvent(getState());
      trackEvent(trackingActions.specialOffer, trackingTypes.sponsor, event, partner);
      networkValidator(request); // offline, the popup stays
    }
    // Without a company name the title line would begin with a blank, which trim removes.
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
        // Declining closes the popup and leaves neither a mark nor a tracked event here.
        onDecline: () => dispatch(closePopup()),
      }),
    );
  };
