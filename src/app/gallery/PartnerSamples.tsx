/*
 * Shows the list row of a partner in several states. One sample is live: asking for the offer
 * dispatches an action, and the row is drawn again from what the store then holds on partners. The
 * others get their state from props written here.
 */
import { Samples } from '@/app/gallery/Samples';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { openSpecialOfferPopup } from '@/partners/actions';
import { PartnersListItemVesk } from '@/partners/embeds/PartnersListItemVesk';
import type { MarkedPartner } from '@/partners/types';

/**
 * The name goes into the address as it is, so blanks must come encoded, as in Saltlight%20Energy.
 */
const logo = (name: string) => `${AppConfig.baseUrl}/pictures/partners/${name}.svg`;

const sponsor: MarkedPartner = {
  id: 8,
  'company-name': 'Saltlight Energy',
  'logo-url': logo('Saltlight%20Energy'),
  'location-at-event': 'Stand 12',
  'tier-label': 'Main partner',
  'tier-color': '1f6f78',
  description:
    'We store the night’s wind for the morning’s trains. Come and see a battery the size of a bus, ask what it costs, and take a seat on it: it is warm. Coffee from ten, and the engineers who built it until noon.',
  'offer-text': 'Ten percent off your first battery, and a lift home on the boat.',
};
/**
 * Beside its long texts it has no logo, description or offer, fields that the type lets be left
 * out.
 */
const long: MarkedPartner = {
  id: 9,
  'company-name':
    'The International Federation of Harbour Towns, Ferry Operators and Night Trains of the Northern Seas',
  'location-at-event': 'Hall 3, upper gallery, behind the staircase with the yellow banisters',
  'tier-label': 'Official partner for mobility and accessibility',
  'tier-color': 'c98a1b',
};

/** Ask it for its offer: it shows what the store remembers of that. */
function Sponsor() {
  const dispatch = useStoreDispatch();
  // The first two tell which partner is waiting and for what; the third is looked up by partner
  // id.
  const { isLoadingFollowOrOffer, loadingFollowOrOfferType, specialOfferSponsors } =
    useStoreSelector((state) => state.partners);
  // Until the store has an entry under id 8, specialOfferRequest is undefined and the row is given
  // no request.
  return (
    <PartnersListItemVesk
      data={{ ...sponsor, specialOfferRequest: specialOfferSponsors[sponsor.id] }}
      openSpecialOfferPopup={(partner) => dispatch(openSpecialOfferPopup(partner))}
      {...{ isLoadingFollowOrOffer, loadingFollowOrOfferType }}
    />
  );
}

/**
 * The waiting state is made of two props: the id of the partner, here 8, and the kind of request.
 * Once asked, the partner carries its own id as specialOfferRequest.
 */
export const PartnerSamples = () => (
  <Samples
    width="screen"
    title="PartnersListItemVesk"
    samples={{
      'sponsor with an offer': <Sponsor />,
      'asking for the offer': (
        <PartnersListItemVesk
          data={sponsor}
          isLoadingFollowOrOffer={sponsor.id}
          loadingFollowOrOfferType="specialOfferRequest"
        />
      ),
      'asked for the offer': (
        <PartnersListItemVesk data={{ ...sponsor, specialOfferRequest: sponsor.id }} />
      ),
      exhibitor: <PartnersListItemVesk contentType="exhibitors" data={sponsor} />,
      'long texts': <PartnersListItemVesk data={long} />,
      'logo missing': (
        <PartnersListItemVesk
          data={{ id: 1, 'company-name': 'Harbour Bookshop', 'logo-url': '/nothing.svg' }}
        />
      ),
      'name only': (
        <PartnersListItemVesk isLast data={{ id: 1, 'company-name': 'Harbour Bookshop' }} />
      ),
    }}
  />
);
