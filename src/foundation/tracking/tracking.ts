import { AppConfig } from '@/foundation/configuration/appConfig';
import { SECRET_NAMES, TICKET_IN_PATH } from '@/foundation/logging/masks';
import { getCurrentEmail } from '@/foundation/storage/credentialItems';
import { translateToSnowPlowAction } from '@/foundation/tracking/collectorPageViews';
import { setCrashlyticsAttributes } from '@/foundation/tracking/crashReporting';
import { flippedWhiteListActionsForMixpanel, trackingTypes } from '@/foundation/tracking/tables';
import {
  type Fields,
  lacksSubject,
  propertiesOf,
  type TrackingType,
} from '@/foundation/tracking/trackingProperties';
import { within } from '@/foundation/utilities/within';
import { analytics } from '@/platform/analytics';
import { eventCollector } from '@/platform/eventCollector';
import { monitoring } from '@/platform/monitoring';
import { productAnalytics } from '@/platform/productAnalytics';

/** Firebase takes no longer names. */
const LONGEST_NAME = 40;
/** Milliseconds that a sign-in waits for the name under which Mixpanel knows this installation. */
const PATIENCE = 1000;
const DEVELOPMENT_SERVER = 'http://localhost:8081.*';

let haveStarted = false;
/** Go with every Firebase event. They only grow: signing out starts the app anew. */
let superProperties: Fields = {};

/** The app never fails because of its tracking, and there is nobody to tell of such a failure. */
const quietly =
  <Args extends unknown[]>(report: (...args: Args) => void) =>
  (...args: Args) => {
    try {
      report(...args);
    } catch {
      // see above
    }
  };

/** The services take texts only. What has no value is left out. */
const asTexts = (record: Fields): Record<string, string> =>
  Object.fromEntries(
    Object.entries(record).flatMap(([name, value]) =>
      value === undefined || value === null ? [] : [[name, String(value)]],
    ),
  );

/** Switches on the services that this build has keys for, once. Waits for none of them. */
export const initTrackers = quietly(() => {
  if (haveStarted) return;
  haveStarted = true;
  productAnalytics.start(AppConfig.trackWithMixpanel && AppConfig.mixpanelToken);
  analytics.start(AppConfig.trackWithFirebase);
  eventCollector.start(AppConfig.snowplow);
  monitoring.start(
    AppConfig.trackingInstana && {
      key: AppConfig.instanaAppKey,
      reportingUrl: AppConfig.instanaReportingUrl,
      ignoredAddresses: [DEVELOPMENT_SERVER, `.*${TICKET_IN_PATH}.*`],
      secretQueryKeys: SECRET_NAMES,
    },
  );
  // Hours that the device's clock lies behind UTC.
  monitoring.setMeta('DEVICE_OFFSET', String(new Date().getTimezoneOffset() / 60));
  monitoring.setMeta('DEVICE_TIMEZONE', Intl.DateTimeFormat().resolvedOptions().timeZone);
  monitoring
    .getSessionId()
    .then((id) => (id ? setCrashlyticsAttributes({ instanaSessionID: id }) : undefined))
    .catch(() => {});
});

export const sendToFirebase = quietly((name: string, parameters: Fields = {}) => {
  if (!name) return;
  const plainName = name.replace(/[^A-Za-z0-9_]/g, '_').slice(0, LONGEST_NAME);
  analytics.logEvent(plainName, asTexts({ ...superProperties, ...parameters }));
});

export const sendToMixpanel = quietly((name: string, properties: Fields) => {
  if (!Object.hasOwn(flippedWhiteListActionsForMixpanel, name)) return;
  productAnalytics.track(name, properties);
});

export const sendViewToInstana = quietly((name: string) => {
  if (name) monitoring.setView(name);
});

export const setMetaToInstana = quietly((key: string, value: unknown) => {
  if (key && value !== undefined && value !== null) monitoring.setMeta(key, String(value));
});

export const sendCustomEventToInstana = quietly((name: string, properties: Fields) => {
  if (name && properties) monitoring.reportEvent(name, asTexts(properties));
});

type Action = [
  name: string,
  type?: TrackingType,
  /** The current event. */
  event?: object | null,
  /** The record that the action is about. */
  subject?: object | null,
];

const sendToTrackingSystems = quietly((...[name, type, event, subject]: Action) => {
  const properties = propertiesOf({ name, type, event, subject });
  if (!properties) return;
  sendToMixpanel(name, properties);
  sendToFirebase(name, properties);
  sendViewToInstana(name);
  sendCustomEventToInstana(name, properties);
});

/** Tells the analytics services of an action what its type calls for; of a sign-in also who is in. */
async function sendToTrackingSystemsSwitcher(...action: Action) {
  const [name, type, event, subject] = action;
  if (type !== trackingTypes.loginFlow) return sendToTrackingSystems(...action);
  const { email = await getCurrentEmail() } = (subject ?? {}) as Fields;
  sendToTrackingSystems(name, type, event, { ...subject, email });
}

const logScreenView = quietly((name: string, type?: TrackingType) =>
  analytics.logEvent('screen_view', { screen_name: name, screen_class: type }),
);

/** A screen that opened. */
export function trackPageView(...action: Action) {
  const [name, type, , subject] = action;
  if (typeof name !== 'string') return;
  logScreenView(name, type);
  sendToTrackingSystemsSwitcher(...action);
  if (!lacksSubject({ name, type, subject })) translateToSnowPlowAction(name, subject);
}

/** Something that the person did, or that happened to them. */
export function trackEvent(...action: Action) {
  if (typeof action[0] === 'string') sendToTrackingSystemsSwitcher(...action);
}

/** Goes to Firebase only. */
export const trackButtonClick = (type: string, name: string, extra: Fields = {}) =>
  sendToFirebase(name, { BUTTON_TYPE: type, ...extra });

/** From now on these go with every event. */
export const updateTrackingGroupAndUserProperties = quietly((properties: Fields) => {
  if (!properties || Object.keys(properties).length === 0) return;
  superProperties = { ...superProperties, ...properties };
  productAnalytics.registerSuperProperties(properties);
});

/** How Mixpanel knows this installation; nothing while it is off, or when it takes too long. */
export const getMPDistinctId = async (): Promise<string | undefined> =>
  haveStarted ? within(PATIENCE, productAnalytics.getDistinctId()) : undefined;
