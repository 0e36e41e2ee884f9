/*
 * Checks which services hear of a page view, an action or a click, in what order and with which
 * properties. The tests call the tracking functions and then read the shared list of heard calls,
 * where an entry holds the call's name followed by its arguments. The list is emptied before each
 * test, but module state such as the collector's contexts lasts from one test to the next.
 */
import { waitFor } from '@testing-library/react-native';
import { heard } from 'tests/platform/telemetry';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { writeCredentialItem } from '@/foundation/storage/credentialItems';
import snowplowTracking from '@/foundation/tracking/collector';
import {
  buttonClickTypes,
  loginTrackingActions,
  trackingActions,
  trackingTypes,
} from '@/foundation/tracking/tables';
import { trackButtonClick, trackEvent, trackPageView } from '@/foundation/tracking/tracking';
import { analytics } from '@/platform/analytics';

const event = { id: 77, name: 'Sea Summit' };
const session = { id: 5, title: 'Opening' };
const partner = { id: 9, 'company-name': 'Acme', 'partner-type': 'sponsors' };

// An import can't be assigned anew, so the list is emptied in place.
beforeEach(() => heard.splice(0));

/** Who heard of what. */
const callsAndNames = () =>
  heard.map(([call, what]) => {
    // The collector gets a record instead of a name as its first argument, so the name is taken
    // from the action in its data.
    const name =
      typeof what === 'string' ? what : (what as { data: { action: string } }).data.action;
    return `${call} ${name}`;
  });

/**
 * The last call counts, since a page view logs screen_view first and the action itself after it.
 */
const firebaseParameters = () => heard.findLast(([call]) => call === 'analytics.logEvent')?.[2];

test.each([
  {
    of: 'a page view',
    report: () => trackPageView(trackingActions.viewAgendaPage, trackingTypes.event, event),
    tells: [
      'analytics.logEvent screen_view',
      'analytics.logEvent Event_Agenda_Page',
      'monitoring.setView Event_Agenda_Page',
      'monitoring.reportEvent Event_Agenda_Page',
      'eventCollector.track EVENT_AGENDA_VIEW',
    ],
  },
  {
    of: 'a page view of a type that only Firebase knows',
    // No builder exists for this type, so there are no properties to send, and the collector has
    // no name for the action. The screen view is logged before either is looked up.
    report: () => trackPageView('MY_SCHEDULE_OPENED_VIEW', trackingTypes.meetings, event),
    tells: ['analytics.logEvent screen_view'],
  },
  {
    of: 'a page view whose record is missing',
    // The event is given but not the sponsor. That stops the collector too, although it has a name
    // for this action.
    report: () => trackPageView(trackingActions.viewSponsor, trackingTypes.sponsor, event),
    tells: ['analytics.logEvent screen_view'],
  },
  {
    of: 'an action that Mixpanel receives',
    // Mixpanel hears only of actions on its list. An action that is no page view logs no screen
    // view and doesn't reach the collector.
    report: () => trackEvent(trackingActions.likeSession, trackingTypes.session, event, session),
    tells: [
      'productAnalytics.track likeSession',
      'analytics.logEvent likeSession',
      'monitoring.setView likeSession',
      'monitoring.reportEvent likeSession',
    ],
  },
  {
    of: 'a button with its position, under a name that Firebase takes',
    // For Firebase the space becomes an underscore and the name is cut to 40 characters, which
    // ends it after "The_". Monitoring gets the name unchanged.
    report: () => trackEvent('Event HomePage_Additional_Button_Of_The_Event_2', 'Event', event),
    tells: [
      'analytics.logEvent Event_HomePage_Additional_Button_Of_The_',
      'monitoring.setView Event HomePage_Additional_Button_Of_The_Event_2',
      'monitoring.reportEvent Event HomePage_Additional_Button_Of_The_Event_2',
    ],
  },
  {
    of: 'a button click',
    report: () =>
      trackButtonClick(buttonClickTypes.sideMenuBtnType, buttonClickTypes.myEventsBtnName),
    tells: ['analytics.logEvent My_Events'],
  },
])('the services hear of $of', ({ report, tells }) => {
  // Except for sign-ins everything is sent before the call returns, so nothing needs to be
  // awaited.
  report();
  expect(callsAndNames()).toEqual(tells);
});

test.each([
  {
    of: 'a partner',
    report: () => trackEvent('followUp', 'Sponsor', event, partner),
    tells: {
      ID: '9',
      IDAndAction: '9,followUp',
      mp_note: 'followUp (Acme) at Sea Summit from Sponsor',
    },
  },
  {
    of: 'a person in either spelling',
    // Each part of the name is looked up by itself, so the two spellings may even be mixed in one
    // record.
    report: () =>
      trackEvent('View Website', 'Speaker', event, { id: 3, firstname: 'Ann', lastName: 'Lee' }),
    tells: { Person: 'Ann Lee', PersonID: '3', EventID: '77' },
  },
  {
    of: 'a session of a kind',
    // The session's own type replaces the tracking type in Type, while Source keeps it.
    report: () => trackEvent('Start', 'Session', event, { ...session, type: 'EMBEDDED' }),
    tells: { Type: 'EMBEDDED', Source: 'Session', Name: 'Opening' },
  },
  {
    of: 'a group, whatever event is open',
    // The builder for groups drops the event, so the fallbacks show: the id 0 becomes the text
    // '0'.
    report: () => trackEvent('dont_see_event_button', 'Event Group', event),
    tells: { Event: 'No event name', EventID: '0' },
  },
  {
    of: 'a click, without what has no value',
    report: () => trackButtonClick('Meetings_Button', 'ERROR', { meetingId: 42, error: undefined }),
    tells: { BUTTON_TYPE: 'Meetings_Button', meetingId: '42' },
  },
])('what is told of $of', ({ report, tells }) => {
  report();
  expect(firebaseParameters()).toMatchObject(tells);
  // The match above ignores additional properties, so this looks through all values for one that
  // was missing and still became a text.
  expect(Object.values(firebaseParameters() as object)).not.toContain('undefined');
});

test('the services hear who signs in, but not with what', async () => {
  await writeCredentialItem(AppConfig.currentEmailKey, 'anna@example.com');
  // An email that is undefined counts as missing, so the stored one is read. That takes a while,
  // hence the waiting below.
  trackPageView(loginTrackingActions.troubleshootPage, 'LoginFlow', {}, { email: undefined });
  await waitFor(() => expect(firebaseParameters()).toMatchObject({ email: 'anna@example.com' }));

  const attempt = { time: 'Monday', email: 'ben@example.com', ticketId: '1002003004' };
  const link = { eventId: '77', token: 'link-token', hasDeepLink: true };
  // This record brings its own email, which is told instead of the stored one. The ticket and the
  // token aren't among the fields that may be told of a sign-in.
  trackEvent(loginTrackingActions.deepLinkMismatch, 'LoginFlow', {}, { ...attempt, ...link });

  await waitFor(() => expect(firebaseParameters()).toMatchObject({ hasDeepLink: 'true' }));
  expect(firebaseParameters()).toMatchObject({ time: 'Monday', email: 'ben@example.com' });
  expect(callsAndNames()).toContain('productAnalytics.track deep_link_mismatch');
  // Searches everything heard in this test, so neither value may show up in any call to any
  // service.
  expect(JSON.stringify(heard)).not.toMatch(/1002003004|link-token/);
});

test('a service that fails stops neither the caller nor the other services', () => {
  // Both the screen view and the action now throw at Firebase. Each sender catches its own
  // failure; with a single catch around them all, monitoring would be skipped after Firebase.
  jest.spyOn(analytics, 'logEvent').mockImplementation(() => {
    throw new Error('no Firebase here');
  });
  trackPageView(trackingActions.viewAgendaPage, trackingTypes.event, event);
  expect(callsAndNames()).toEqual([
    'monitoring.setView Event_Agenda_Page',
    'monitoring.reportEvent Event_Agenda_Page',
    'eventCollector.track EVENT_AGENDA_VIEW',
  ]);
});

test('the collector hears in what surroundings something happened', () => {
  snowplowTracking.setContext('user', { id: 12, primaryEmail: 'anna@example.com' });
  trackPageView(trackingActions.viewSpeaker, 'Speaker', event, {
    id: 3,
    firstname: 'Ann',
    lastname: 'Lee',
  });
  // This is the collector's own method, not the trackButtonClick imported above, which goes to
  // Firebase only.
  snowplowTracking.trackButtonClick({ action: 'MEET_CLICKED', pos_x: 120 });

  const [view, click] = heard.filter(([call]) => call === 'eventCollector.track');
  expect(view[1]).toMatchObject({
    data: {
      action: 'EVENT_SPEAKERS_PROFILE_VIEW',
      description: '{"speaker_id":3,"speaker_name":"Ann Lee"}',
    },
  });
  // The contexts come in the order in which trackScreenView lists them: page_view, account, user,
  // event, page_type. Account and event still hold their first values, since nothing here has set
  // them.
  expect(view[2]).toMatchObject([
    {
      schema: 'iglu:com.tarvolo/trv_page_view/jsonschema/1-0-1',
      data: { action: 'EVENT_SPEAKERS_PROFILE_VIEW' },
    },
    { data: { id: '', name: null } },
    { data: { id: '12', company_name: '' } },
    { data: { time_zone: '' } },
    { data: { id: 'EVENT_SPEAKERS_PROFILE_VIEW' } },
  ]);
  expect(click[1]).toMatchObject({ data: { description: '', pos_x: 120, pos_y: null } });
  // A click takes along account, user and event, but no page.
  expect(click[2]).toHaveLength(3);
});
