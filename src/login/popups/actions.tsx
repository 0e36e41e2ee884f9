/*
 * Describes the popups of the login flow and opens them through the store. The openers all end in
 * one shared function, which takes down the over-app loader and fills in defaults that a popup's
 * own description may override. Bodies are mostly built from paragraphs, in which addresses,
 * ticket numbers and event names stand out. Handlers that do more than close must close the popup
 * themselves, and they do so before they go on.
 */
import type { Event } from '@/api/records/events';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';
import { DEEP_LINK_MISMATCH, EMAIL_MISMATCH, EMAIL_TICKET_MISMATCH } from '@/foundation/constants';
import { goToLogin } from '@/foundation/navigation/goToLogin';
import { STACKS_NAMES } from '@/foundation/navigation/routeNames';
import type { MismatchType } from '@/foundation/navigation/routes';
import type { RootNavigation } from '@/foundation/navigation/types';
import { closePopup, openPopup } from '@/foundation/popup/actions';
import type { PopupDescription } from '@/foundation/popup/types';
import { getCurrentEmail } from '@/foundation/storage/credentialItems';
import { HIDE_OVER_APP_LOADER } from '@/foundation/store/actionTypes';
import { getStore } from '@/foundation/store/storeHandle';
import { appLogin, eventGroupStrings, login } from '@/foundation/texts';
import snowplowTracking, { events } from '@/foundation/tracking/collector';
import { loginTrackingActions, trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackEvent } from '@/foundation/tracking/tracking';
import { safeStringify } from '@/foundation/utilities/json';
import {
  type CantLoginReason,
  CantLoginReasonListPopupElement,
  type Paragraph,
  Paragraphs,
  WhatYouNeedToDoPopupElement,
} from '@/login/popups/bodies';

/**
 * Each argument becomes one paragraph, and an array is a single paragraph in pieces: say(['a ', {
 * strong: 'b' }], 'c') gives two paragraphs, not three. The paragraphs of one popup must differ,
 * because their content serves as their React key.
 */
const say = (...texts: Paragraph[]) => <Paragraphs texts={texts} />;

/**
 * Looks the store up at the time of the press, not when the module loads, and does nothing if
 * there is no store.
 */
const close = () => void getStore()?.dispatch(closePopup());

/**
 * In the app's own colours, or the organiser's. Unless told otherwise, every way out closes it. The
 * flow that asks or explains no longer holds the screen.
 */
function open(description: PopupDescription) {
  const store = getStore();
  store?.dispatch({ type: HIDE_OVER_APP_LOADER });
  // The description is spread last, so its onAccept or onDecline replaces the default entirely and
  // has to call close itself. A key that is present but undefined also overrides the default, so
  // leave a key out to keep it.
  store?.dispatch(
    openPopup({
      useDefaultColors: !WhiteLabelConfig.isWL,
      onAccept: close,
      onDecline: close,
      ...description,
    }),
  );
}

/**
 * Spread into a description to add a help link. The event is optional and reaches the help page as
 * undefined where the mismatch concerns only an address or a ticket.
 */
const helpLink = (navigation: RootNavigation, mismatchType: MismatchType, event?: Event) => ({
  linkText: appLogin.needHelp,
  linkPress() {
    close();
    navigation.navigate(STACKS_NAMES.login, {
      screen: 'TroubleshootLogin',
      params: { mismatchType, event },
    });
  },
});

/**
 * The event goes in its own argument and the address in the extra data. Either may be undefined,
 * as for a deep link whose event is unknown.
 */
const trackNotAssociated = (email?: string, event?: Event) =>
  trackEvent(loginTrackingActions.notAssociated, trackingTypes.loginFlow, event, { email });

/**
 * Only accepting reaches onSwitch. Declining falls back to the plain close, so whoever is signed
 * in stays so.
 */
export function openSwitchEmailPopup(signedIn: string, onSwitch: () => void) {
  open({
    type: 'prompt',
    title: appLogin.switchEmailTitle,
    component: say([`${appLogin.youAreLoggedIn} `, { strong: signedIn }], appLogin.wouldYouLogOut),
    acceptBtnTxt: appLogin.ok,
    cancelBtnTxt: appLogin.cancel,
    onAccept() {
      // Comes before onSwitch: if onSwitch opened another popup, a later close would take that one
      // down instead.
      close();
      onSwitch();
    },
  });
}

export function openNoAssociatedEventsPopup(navigation: RootNavigation, email: string) {
  trackNotAssociated(email);
  // No onAccept is given, so the button to try again merely closes the popup and leaves the person
  // on the page beneath.
  open({
    title: appLogin.noEventsFound,
    component: say([{ strong: email }, ` ${appLogin.noEventsAssociated}`], appLogin.enterEmail),
    acceptBtnTxt: appLogin.tryAgain,
    ...helpLink(navigation, EMAIL_MISMATCH),
  });
}

export function openEmailTicketVerificationMismatchPopup(
  navigation: RootNavigation,
  email: string,
  ticketId: string,
) {
  trackNotAssociated(email);
  // The hash sign and the full stop belong to the strong piece: ticket 4711 appears as "#4711." in
  // bold. As above, accepting only closes.
  open({
    title: appLogin.noEventsFound,
    component: say(
      [{ strong: email }, ` ${login.ticketDontMatch} `, { strong: `#${ticketId}.` }],
      login.ticketDontMatchSuggestion,
    ),
    acceptBtnTxt: appLogin.tryAgain,
    ...helpLink(navigation, EMAIL_TICKET_MISMATCH),
  });
}

/** For somebody whom a link led to a private event of others. */
export function openNoAssociatedEventDeepLinkPopup(
  navigation: RootNavigation,
  event: Event | undefined,
  email?: string,
) {
  trackNotAssociated(email, event);
  // Without an address the strong piece is undefined and renders as nothing; with one it carries
  // its own trailing space, so the sentence never gets a double gap. An event without a name drops
  // the middle paragraph, which leaves two instead of three.
  open({
    title: appLogin.deepLinkNoEventsTitle,
    component: say(
      [
        `${appLogin.deepLinkNoEventsAssociatedPrivate} `,
        { strong: email && `${email} ` },
        appLogin.deepLinkNoEventsAssociatedPrefix,
      ],
      ...(event?.name ? [[{ strong: event.name }]] : []),
      appLogin.deepLinkNoEventsAssociatedPost.trim(),
    ),
    acceptBtnTxt: appLogin.ok,
    ...helpLink(navigation, DEEP_LINK_MISMATCH, event),
  });
}

/** Leads to a login with another address, beside the one that is signed in. */
const offerOtherLogin = (navigation: RootNavigation, description: PopupDescription) =>
  open({
    type: 'prompt',
    acceptBtnTxt: eventGroupStrings.enterEmail,
    cancelBtnTxt: eventGroupStrings.cancel,
    onAccept() {
      // This handler replaces the default one, so it has to close the popup before the login page
      // comes up.
      close();
      goToLogin(navigation, { isFromAddEG: true });
    },
    ...description,
  });

/** Says whose events are listed. */
export async function openDontSeePopup(
  navigation: RootNavigation,
  useDefaultColors = !WhiteLabelConfig.isWL,
) {
  // The address is read before anything else happens. A rejected read therefore leaves the event
  // untracked and the popup unopened.
  const email = await getCurrentEmail();
  trackEvent(trackingActions.dontSeeEvent, trackingTypes.eventGroup);
  // The colour choice is passed on explicitly and so wins over the default in open. A caller that
  // leaves it out gets the same value as that default.
  offerOtherLogin(navigation, {
    title: eventGroupStrings.dontSeePlural,
    component: say(
      [`${eventGroupStrings.youNow} `, { strong: email }],
      eventGroupStrings.lookingFor,
    ),
    useDefaultColors,
  });
}

/** Says whose tickets are listed, in an event's own colours. */
export async function openDontSeeTicketPopup(navigation: RootNavigation) {
  const email = await getCurrentEmail();
  // With useDefaultColors false, the body takes its text colour from the theme as well, since it
  // reads the same setting back from the popup's state.
  offerOtherLogin(navigation, {
    title: eventGroupStrings.dontSeeTicketTitle,
    component: say(
      eventGroupStrings.youSeeEmailTickets,
      [{ strong: email }],
      eventGroupStrings.lookingForTicket,
    ),
    withClose: true,
    useDefaultColors: false,
  });
}

/** For somebody whose confirmation mail has not come. */
export const openResendPopup = (onResend: () => void) =>
  open({
    title: login.hardTime,
    component: <WhatYouNeedToDoPopupElement />,
    acceptBtnTxt: login.resendEmail,
    onAccept() {
      // Closes first, so that whatever onResend shows is not closed along with this popup.
      close();
      onResend();
    },
  });

/** Asks what went wrong, before the person writes to the support team. */
export const openReasonPopup = (onReason: (reason: CantLoginReason) => void) =>
  open({
    title: login.letUsKnow,
    component: (
      <CantLoginReasonListPopupElement
        onLinkClicked={(reason) => {
          // Choosing a reason closes the popup and reports the reason. The button below keeps the
          // default handler, so it closes without reporting one.
          close();
          onReason(reason);
        }}
      />
    ),
    acceptBtnTxt: login.close,
  });

/**
 * Takes no arguments, so the ticket page can hand it directly to a button as its press handler.
 */
export const openWhereIsYourTicket = () =>
  open({
    title: appLogin.cantFindTicketTitle,
    component: say(appLogin.cantFindYouTicketText),
    acceptBtnTxt: appLogin.ok,
  });

/** For somebody whose ticket still stands in the name of its buyer. */
export function openBuyerHasUnassignedTicketsPopup(email: string) {
  const {
    LOGIN_AREA,
    LOGIN_BY_EMAIL_PAGE_VIEW,
    VIRTUAL_LOGIN_MODAL_SHOWN,
    VIRTUAL_LOGIN_MODAL_CLOSED,
  } = events.LOGIN_AREA;
  // Serves as both onAccept and onDecline. If either were left out, the plain close would step in
  // and the closing would go unreported.
  function closeAndTrack() {
    close();
    snowplowTracking.trackButtonClick({
      sub_category: LOGIN_AREA,
      description: safeStringify({ page_type: LOGIN_BY_EMAIL_PAGE_VIEW, email }),
      action: VIRTUAL_LOGIN_MODAL_CLOSED,
      button_type: VIRTUAL_LOGIN_MODAL_CLOSED,
    });
  }
  // Reported before the popup is dispatched, so the shown event precedes the closed one.
  snowplowTracking.trackSystemInfo({
    sys_action_name: VIRTUAL_LOGIN_MODAL_SHOWN,
    description: safeStringify({ email }),
  });
  // Line breaks in the text become spaces, so "a\nb" reads "a b" and wraps to the width of the
  // popup.
  open({
    title: login.ticketNotRegisteredTitle,
    component: say(login.ticketNotRegisteredText.replaceAll('\n', ' ')),
    withClose: true,
    onAccept: closeAndTrack,
    onDecline: closeAndTrack,
  });
}
