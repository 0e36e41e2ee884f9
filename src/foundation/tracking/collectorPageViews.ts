/*
 * Translates the app's page-view actions into the collector's own names and hands them to
 * trackScreenView. One table names the view and thereby decides whether it is passed on at all; a
 * second one picks, for some actions, what is told of the record. That description travels as JSON
 * text in a single field.
 */
import snowplowTracking, { events } from '@/foundation/tracking/collector';
import { trackingActions } from '@/foundation/tracking/tables';
import { type Fields, personName } from '@/foundation/tracking/trackingProperties';
import { safeStringify } from '@/foundation/utilities/json';

const views = events.EVENT_AREA;

const collectorNames: Record<string, string> = {
  [trackingActions.viewAttendee]: views.COMMUNITY_MEMBER_VIEW,
  [trackingActions.viewSponsor]: views.EVENT_SPONSOR_PROFILE_VIEW,
  [trackingActions.viewExhibitor]: views.EVENT_EXHIBITOR_PROFILE_VIEW,
  [trackingActions.eventHomePage]: views.EVENT_HOME_VIEW,
  [trackingActions.viewCommunityPage]: views.EVENT_COMMUNITY_VIEW,
  [trackingActions.viewSpeakersPage]: views.EVENT_SPEAKERS_LIST_VIEW,
  [trackingActions.viewAgendaPage]: views.EVENT_AGENDA_VIEW,
  [trackingActions.viewSponsorsPage]: views.EVENT_SPONSORS_LIST_VIEW,
  [trackingActions.viewExhibitorsPage]: views.EVENT_EXHIBITOR_LIST_VIEW,
  [trackingActions.viewTweetsPage]: views.EVENT_TWEETS_VIEW,
  [trackingActions.viewPollsPage]: views.EVENT_POLLS_VIEW,
  [trackingActions.customPageView]: views.EVENT_CUSTOM_TAB_VIEW,
  [trackingActions.viewUpdatesPage]: views.EVENT_UPDATES_VIEW,
  [trackingActions.viewSpeaker]: views.EVENT_SPEAKERS_PROFILE_VIEW,
  [trackingActions.viewSession]: views.EVENT_SESSION_VIEW,
};

const describePartner = (partner: Fields) => ({
  partner_id: partner.id,
  partner_name: partner['company-name'],
  partner_type: partner['partner-type'],
});

/**
 * An action may have a name above and no entry here, as viewAttendee does; its view is then sent
 * without a description.
 */
const descriptions: Record<string, (subject: Fields) => Fields> = {
  [trackingActions.viewSponsor]: describePartner,
  [trackingActions.viewExhibitor]: describePartner,
  // A speaker with id 3, called Ann Lee, ends up as {"speaker_id":3,"speaker_name":"Ann Lee"}.
  [trackingActions.viewSpeaker]: (speaker) => ({
    speaker_id: speaker.id,
    speaker_name: personName(speaker),
  }),
  [trackingActions.viewSession]: ({ id, title }) => ({ session_id: id, session_title: title }),
};

/** Passes the page views on that the collector is interested in. */
export function translateToSnowPlowAction(action: string, subject: object | null | undefined) {
  const name = collectorNames[action];
  // The table's type promises a text for any key, but an action that isn't listed gives undefined
  // and ends here.
  if (!name) return;
  const describe = descriptions[action];
  // Without a describer this is undefined, which adds nothing when it is spread into the event. A
  // missing record counts as an empty one, so a session would be described as {}.
  const extra = describe && { description: safeStringify(describe((subject ?? {}) as Fields)) };
  snowplowTracking.trackScreenView(name, extra);
}
