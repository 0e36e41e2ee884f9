/*
 * Maps a card's name to the component that draws it, and hands that component the event. LowerCard
 * does the lookup; the small components above the table adapt general cards to the one prop that
 * all entries share. Cards that need more than the event, such as the custom buttons, read it from
 * the store themselves.
 */
import type { ComponentType } from 'react';
import type { Event } from '@/api/records/events';
import { AboutCardVesk } from '@/components/cards/AboutCardVesk';
import { AdditionalButtonsCardVesk } from '@/components/cards/AdditionalButtonsCardVesk';
import { ContactInfoCardVesk } from '@/components/cards/ContactInfoCardVesk';
import { getCustomButtons } from '@/events/home/customButtons';
import { getPublicWebsiteBaseUrl } from '@/events/home/eventWebsite';
import { MoreEventsCard } from '@/events/home/MoreEventsCard';
import { RegistrationCardVesk } from '@/events/home/RegistrationCardVesk';
import { VenueLocationCardVesk } from '@/events/home/VenueLocationCardVesk';
import { VenueMapCardVesk } from '@/events/home/VenueMapCardVesk';
import { WhoViewedMyProfileCardVesk } from '@/events/home/WhoViewedMyProfileCardVesk';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { CARD_NAMES } from '@/foundation/constants';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { eventHome } from '@/foundation/texts';

/**
 * The common props of the table's entries. A card that needs something else has to get it through
 * a hook or a wrapper like those below.
 */
type OfEvent = { event: Event };

const About = ({ event }: OfEvent) => (
  <AboutCardVesk
    title={`${eventHome.about} ${event.name}`}
    description={event.description}
    numberOfLines={5}
  />
);

/**
 * The selector hook sits inside the JSX but still runs unconditionally on each render, as the
 * rules of hooks demand.
 */
const AdditionalButtons = ({ event }: OfEvent) => (
  <AdditionalButtonsCardVesk
    isEventHome
    event={event}
    buttons={useStoreSelector(getCustomButtons)}
  />
);

function ContactInfo({ event }: OfEvent) {
  // The website is worked out from the event and the configured base address; a falsy result
  // counts as having none.
  const website = getPublicWebsiteBaseUrl(event, AppConfig.eventsUrl);
  // One of the two is enough for the card. With an email and no website it is still drawn, and the
  // card receives both values as they are.
  if (!event.supportEmail && !website) return null;
  return <ContactInfoCardVesk email={event.supportEmail} website={website} />;
}

/** Each draws nothing while it has nothing to show. */
const cards: Record<string, ComponentType<OfEvent> | undefined> = {
  [CARD_NAMES.ABOUT]: About,
  [CARD_NAMES.REGISTRATION]: RegistrationCardVesk,
  [CARD_NAMES.VENUE_LOCATION]: VenueLocationCardVesk,
  [CARD_NAMES.VENUE_MAP]: VenueMapCardVesk,
  [CARD_NAMES.ADDITIONAL_BUTTONS]: AdditionalButtons,
  [CARD_NAMES.CONTACT_INFO]: ContactInfo,
  [CARD_NAMES.WHO_VIEWED_MY_PROFILE]: WhoViewedMyProfileCardVesk,
  [CARD_NAMES.MORE_EVENTS]: MoreEventsCard,
};

/** The cards that seldom stand on the first screen. A browser fetches them after it. */
export function LowerCard({ name, event }: OfEvent & { name: string }) {
  // The name is a plain string, so it may have no entry; the table's type includes undefined to
  // make the check below necessary.
  const Card = cards[name];
  return Card ? <Card event={event} /> : null;
}
