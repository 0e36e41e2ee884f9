/*
 * Checks what the server sends about organisers' groups and turns it into typed records. One
 * schema covers a group with its events and the person's profile in it, the other the look and
 * features of the group's app. Most fields of the settings tolerate a missing or odd value, so a
 * single bad color doesn't cost the app its whole look. The types are inferred from the schemas,
 * so a field is added or changed in the schema alone.
 */
import { color, count, flag, id, list, maybe, maybeText, text } from '@/api/answers';
import { Event } from '@/api/records/events';
import { AccountProfile } from '@/api/records/profiles';
import * as v from '@/api/valibot';
import * as defaults from '@/foundation/theme/colors';

/** One organiser's group with the events of this person. */
export const EventGroup = v.object({
  configId: id,
  appName: text,
  upcomingEvents: list(Event),
  pastEvents: list(Event),
  /** In an organiser's list, in place of the two above. */
  events: list(Event),
  /** The person as this group knows them. */
  userProfile: maybe(AccountProfile),
});
export type EventGroup = v.InferOutput<typeof EventGroup>;

/**
 * A missing or malformed color gives way to the default instead of failing the whole record. With
 * `colorOr('#121212')`, a value that `color` refuses comes out as "#121212".
 */
const colorOr = (otherwise: string) => v.fallback(color, otherwise);

/** How a group's app looks and what it offers. An organiser's build carries a copy. */
export const GroupSettings = v.object({
  eventGroupId: id,
  accountId: maybe(id),
  appName: maybeText,
  whiteLabelApp: flag,
  whiteLabelStatus: maybeText,
  oneEventApp: flag,
  loginTicketIdEnabled: v.fallback(v.boolean(), true),
  removeBranding: flag,
  veskDesign: flag,
  darkmodeEnabled: flag,

  mainColor: colorOr(defaults.TARVOMAIN_COLOR_CURRENT),
  mainTitleColor: colorOr(defaults.TARVOMAIN_TITLE_COLOR_CURRENT),
  mainTextColor: colorOr(defaults.TARVOMAIN_SMALL_TEXT_COLOR_CURRENT),
  buttonTextColor: colorOr('#ffffff'),
  backgroundSkinColor: colorOr(defaults.BACKGROUND_COLOR_CURRENT),
  backgroundCardsColor: colorOr(defaults.BACKGROUND_CARDS_COLOR_CURRENT),
  mainTitleColorDarkmode: colorOr('#ffffff'),
  mainTextColorDarkmode: colorOr('#b8b8b8'),
  buttonTextColorDarkmode: colorOr('#ffffff'),
  backgroundSkinColorDarkmode: colorOr('#121212'),
  backgroundCardsColorDarkmode: colorOr('#232323'),
  secondaryColor: colorOr(defaults.TARVOSECONDARY_COLOR_DEPRECATED),
  linkColor: colorOr(defaults.TARVOMAIN_LINK_COLOR_DEPRECATED),
  bannerTextColor: maybe(color),

  mainIcon: maybeText,
  loginScreenBackground: maybeText,
  splashScreen: maybeText,
  /** Milliseconds. */
  splashScreenDuration: count,
  bannerImage: maybeText,
  bannerText: text,
  hideBannerText: flag,
  headerImage: maybeText,
  showHeaderImage: flag,
  headerText: text,
  greeting: text,
  showGreetingName: flag,
  emailFeedbackTo: maybeText,
  emailFeedbackBcc: maybeText,
  emailFeedbackSubject: maybeText,
});
/**
 * Each color made with `colorOr` has a value here, but `bannerTextColor` has no default, so its
 * users must cope without one. `loginTicketIdEnabled` is true unless the server sends a plain
 * false.
 */
export type GroupSettings = v.InferOutput<typeof GroupSettings>;
