import { Platform } from 'react-native';
import { buildSettings } from '@/foundation/configuration/buildSettings';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';
import { reachableHost } from '@/platform/localHost';

const { app, environment } = buildSettings;

const LOOPBACK = /^(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/;

/** Always `https`, except for a server on the device itself. */
export const addressOf = (host: string) =>
  `${LOOPBACK.test(host) ? 'http' : 'https'}://${reachableHost(host)}`;

const baseUrl = addressOf(environment.serverName);

/** A build whose login page offers developers other hosts and a look at the app's calls. */
export const DEVELOPMENT_MODE = Boolean(app.developmentMode);

/**
 * What the app was built for: hosts, keys of the outside services, names of stored items,
 * switches. Only a developer's choice of other hosts changes it after the start.
 */
export const AppConfig = {
  serverName: reachableHost(environment.serverName),
  baseUrl,
  /** Plays outside services for a browser. Only this very machine is spoken to without encryption. */
  localPlatform: baseUrl.startsWith('http://') ? baseUrl : '',
  accounts: addressOf(environment.accounts),
  eventsUrl: addressOf(environment.eventsUrl),
  timelineUrl: addressOf(environment.timelineUrl),
  shortLinksUrl: addressOf(environment.shortLinks),
  shortLinksDomain: environment.shortLinksDomain,
  websiteUrl: addressOf(environment.website),
  appStoreWeb: environment.appStoreWeb,
  playStoreWeb: environment.playStoreWeb,
  xProfiles: environment.xProfiles,
  /** The script that draws an account's posts in a web page. */
  xWidgets: environment.xWidgets,
  mapsService: Platform.OS === 'ios' ? environment.appleMaps : environment.googleMaps,
  /** Google's maps, on Android, end an app that has no key. */
  hasMaps: Platform.OS !== 'android' || Boolean(environment.googleMapsApiKey),
  /** Pictures of places, for browsers. */
  mapPicturesUrl: `${addressOf(environment.mapPictures)}/pictures/maps`,
  ticketLinksHost: environment.ticketLinks,
  /** Where live sessions in which everybody takes part are held. */
  interactiveRooms: addressOf(environment.interactiveRooms),
  pdfViewerBaseUrl: environment.pdfViewer,
  supportEmail: environment.supportEmail,

  storeId:
    Platform.OS === 'ios' ? WhiteLabelConfig.iosStoreId : WhiteLabelConfig.androidPackageName,
  appName: WhiteLabelConfig.appName,
  /** A server that asks for a greater number forces an update. */
  appVersion: 2,

  // Secure items
  loginCredsKey: 'tarvoloData',
  currentEmailKey: 'currentEmailKey',
  verificationTokenKey: 'verificationTokenKey',
  currentEventGroup: 'currentEventGroup',
  storageEncryptionKey: 'storage-encryption-key',

  // Sign-in
  saltKey: environment.saltKey,
  approvalEmail: environment.approvalEmail,
  approvalDeviceName: environment.approvalDeviceName,
  eventsServiceToken: environment.eventsServiceToken,
  authCookieAccess: 'x-qz-access-attendee-token',
  authCookieRefresh: 'x-qz-refresh-attendee-token',

  // Outside services. One without a key is off.
  sendLogs: true,
  trackWithFirebase: Boolean(buildSettings.app.googleServices),
  trackWithMixpanel: Boolean(environment.mixpanelToken),
  trackingInstana: Boolean(environment.instanaAppKey),
  mixpanelToken: environment.mixpanelToken,
  instanaAppKey: environment.instanaAppKey,
  instanaReportingUrl: environment.instanaReportingUrl,
  launchDarklyKey: environment.launchDarklyKey,
  launchDarklyDebug: false,
  snowplow: {
    namespace: 'com.tarvolo',
    endpoint: environment.snowplowEndpoint,
    appId: 'mobile-attendee',
  },
  cloudinary: {
    host: addressOf(environment.imageHost),
    cloudName: environment.cloudName,
    uploadPreset: 'mobile-app-venue-profiles',
  },
  chat: { url: addressOf(environment.chatUrl), apiKey: environment.chatKey },
  chatConsole: false,
};
