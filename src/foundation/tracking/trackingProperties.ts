import { AppConfig } from '@/foundation/configuration/appConfig';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';
import type { trackingTypes } from '@/foundation/tracking/tables';
import { device } from '@/platform/device';

export type Fields = Record<string, unknown>;
export type TrackingType = (typeof trackingTypes)[keyof typeof trackingTypes];

export type TrackedAction = {
  name: string;
  type?: TrackingType;
  /** The current event. */
  event?: object | null;
  /** The record that the action is about. */
  subject?: object | null;
};

/** What every action tells. */
export function getTrackingProps({ name, type, event }: TrackedAction): Fields {
  const { id, name: eventName } = (event ?? {}) as Fields;
  const Event = eventName || 'No event name';
  return {
    DeviceInfo: `Mobile App, Tarvolo v. ${device.readableVersion}, ${device.model}`,
    Event,
    EventID: id ?? 0,
    Action: name,
    Type: type,
    Source: type,
    mp_note: `${name} at ${Event} from ${type}`,
    isWhiteLabel: WhiteLabelConfig.isWL,
    ...(WhiteLabelConfig.isWL && {
      appName: AppConfig.appName,
      WLConfigId: WhiteLabelConfig.WLConfigId,
    }),
  };
}

/** People come with their names in either spelling. */
export const personName = ({ firstName, firstname, lastName, lastname }: Fields) =>
  `${firstName ?? firstname ?? ''} ${lastName ?? lastname ?? ''}`;

/** What may be told of a sign-in: nothing with which somebody else could, such as a ticket number. */
const TOLD_OF_LOGIN = [
  'time',
  'email',
  'verificationType',
  'hasDeepLink',
  'reason',
  'eventGroupId',
];

type Builder = (subject: Fields, action: TrackedAction) => Fields;

const aboutPartner: Builder = ({ id, 'company-name': company }, action) => {
  const common = getTrackingProps(action);
  return {
    ...common,
    Name: company,
    ID: id,
    IDAndAction: `${id},${action.name}`,
    mp_note: `${action.name} (${company}) at ${common.Event} from ${action.type}`,
  };
};

const aboutPerson: Builder = (subject, action) => ({
  ...getTrackingProps(action),
  Person: personName(subject),
  PersonID: subject.id,
});

/** The kind of a session takes the place of the tracking type. */
const aboutSession: Builder = ({ id, title, type, errorType }, action) => ({
  ...getTrackingProps(action),
  ...(title ? { Name: title } : {}),
  ...(type ? { Type: type } : {}),
  ...(errorType ? { ErrorType: errorType } : {}),
  ID: id,
});

const withoutEvent = ({ name, type }: TrackedAction) => getTrackingProps({ name, type });

/** Types that say nothing without the record that they are about. */
const ofSubject: Partial<Record<TrackingType, Builder>> = {
  Sponsor: aboutPartner,
  Exhibitor: aboutPartner,
  Attendee: aboutPerson,
  Speaker: aboutPerson,
  Session: aboutSession,
};

const ofAny: Partial<Record<TrackingType, Builder>> = {
  Event: (_subject, action) => getTrackingProps(action),
  'Event Group': (_subject, action) => withoutEvent(action),
  Inbox: (partner, action) => ({
    ...withoutEvent(action),
    ...(action.subject && { Person: personName(partner), PersonID: partner.targetId }),
  }),
  LoginFlow: (subject, action) => ({
    ...getTrackingProps(action),
    ...Object.fromEntries(TOLD_OF_LOGIN.flatMap((f) => (f in subject ? [[f, subject[f]]] : []))),
  }),
  GoogleCast: (castStatus) => castStatus,
  ClickTimeline: (_subject, { event }) => ({ ...event }),
};

/** A page view or action that cannot be reported, since its record is missing. */
export const lacksSubject = ({ type, subject }: TrackedAction) =>
  Boolean(type && type in ofSubject && !subject);

/** What the analytics services are told of an action; nothing for types that they don't get. */
export function propertiesOf(action: TrackedAction): Fields | undefined {
  if (!action.type || lacksSubject(action)) return undefined;
  const build = ofSubject[action.type] ?? ofAny[action.type];
  return build?.((action.subject ?? {}) as Fields, action);
}
