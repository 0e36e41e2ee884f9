import { AppConfig } from '@/foundation/configuration/appConfig';
import { login } from '@/foundation/texts';
import type { FlagKind } from '@/platform/featureFlags/types';

/** How the flag service names the flags. */
export const featureFlagKeys = {
  /** The on-site engagement tab, third of the event's tabs. */
  hasRivoIntegration: 'rivo-integration-timeline-attendee-app',
  /** A ticket's QR code leads to the attendee instead of holding the ticket's number. */
  linkInTicketQRCode: 'link-in-ticket-qr-code-mobile-app',
  removeBranding: 'removeBranding',
  optOutSponsorsFollowUpButton: 'opt-out-sponsors-follow-up-button-in-mobile-app',
  /** The consent line of the login page: six parts, joined by "|". */
  privacyPolicyForMobileApp: 'privacy-policy-for-mobile-app',
  hasMeetingsEnabled: 'mobile-one-on-one-meetings',
  attendeeNetworkingProfile: 'attendee-networking-profile',
  /** Places to choose from for a new meeting. */
  hasLocationsList: 'mobile-meetings-locations-list',
  hasTarvoloTimeline: 'mobile-tarvolo-timeline',
  /** Sponsors and exhibitors can be filtered by tag. */
  partnersTags: 'partners-tags',
  /** Rows of faces leave out members without a picture. */
  showMembersThumbnails: 'mobile-show-community-members-thumbnails',
  hasMatchmakingEnabled: 'mobile-matchmaking',
  /** The event's home scrolls to the upcoming sessions by itself. */
  mobileUpcomingSessionCardAutoScroll: 'mobile-upcoming-session-card-auto-scroll',
} as const;

/** The kind of value that the service gives, and what counts until it has. */
type Flag<Value> = { type: FlagKind; defaultVal: Value };

const off: Flag<boolean> = { type: 'Boolean', defaultVal: false };
const on: Flag<boolean> = { type: 'Boolean', defaultVal: true };
const text = (defaultVal: string): Flag<string> => ({ type: 'String', defaultVal });

const consent = [
  login.byContinuingYouAgree,
  login.terms,
  `${AppConfig.websiteUrl}/end-user-terms-of-service`,
  login.and,
  login.privacyPolicy,
  `${AppConfig.websiteUrl}/privacy`,
].join('|');

export const featureFlags = {
  [featureFlagKeys.hasRivoIntegration]: off,
  [featureFlagKeys.linkInTicketQRCode]: off,
  [featureFlagKeys.removeBranding]: off,
  [featureFlagKeys.optOutSponsorsFollowUpButton]: off,
  [featureFlagKeys.privacyPolicyForMobileApp]: text(consent),
  [featureFlagKeys.hasMeetingsEnabled]: off,
  [featureFlagKeys.attendeeNetworkingProfile]: off,
  [featureFlagKeys.hasLocationsList]: off,
  [featureFlagKeys.hasTarvoloTimeline]: off,
  [featureFlagKeys.partnersTags]: off,
  [featureFlagKeys.showMembersThumbnails]: off,
  [featureFlagKeys.hasMatchmakingEnabled]: off,
  [featureFlagKeys.mobileUpcomingSessionCardAutoScroll]: on,
};

export type FlagKey = keyof typeof featureFlags;
export type FlagValue<Key extends FlagKey> = (typeof featureFlags)[Key]['defaultVal'];
/** Values by key, as far as they are known. */
export type FlagValues = { [Key in FlagKey]?: FlagValue<Key> };
