/*
 * Holds the settings in which one event group differs from another, as plain data without any
 * logic. `GroupPlan` narrows the full settings record to these fields, so an entry that sets
 * anything else here doesn't compile.
 */
import type { GroupSettings } from '../records';

/** What an organiser chooses. Pictures and the fields that are equal for all come from the builder. */
export type GroupPlan = Pick<
  GroupSettings,
  | 'eventGroupId'
  | 'accountId'
  | 'appName'
  | 'mainColor'
  | 'mainColorDarkmode'
  | 'secondaryColor'
  | 'linkColor'
  | 'bannerTextColor'
  | 'greeting'
  | 'emailFeedbackTo'
>;

/**
 * Both ids are typed by hand, and the type can't tell whether a new entry repeats one that is
 * taken. Keep each `eventGroupId` and `accountId` different from those above it.
 */
export const groups: GroupPlan[] = [
  {
    eventGroupId: 7,
    accountId: 70,
    appName: 'QRD Events',
    mainColor: '#2c3271',
    mainColorDarkmode: '#008cff',
    secondaryColor: '#3bc9cd',
    linkColor: '#3399cc',
    bannerTextColor: '#070524',
    greeting: 'Welcome',
    emailFeedbackTo: 'feedback@qrd-events.example',
  },
  {
    eventGroupId: 12,
    accountId: 120,
    appName: 'Salt & Crumb',
    mainColor: '#9c3d22',
    mainColorDarkmode: '#d9622f',
    secondaryColor: '#e3a33a',
    linkColor: '#b5541f',
    bannerTextColor: '#2b120a',
    greeting: 'Come in',
    emailFeedbackTo: 'kitchen@salt-and-crumb.example',
  },
];
