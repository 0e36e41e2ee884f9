import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { storeWith } from 'tests/storeWith';
import { PartnersListItemVesk } from '@/partners/embeds/PartnersListItemVesk';

type Props = ComponentProps<typeof PartnersListItemVesk>;

const data = {
  id: 8,
  'company-name': 'Acme',
  'tier-label': 'Gold',
  'tier-color': 'c98a1b',
  'offer-text': 'Half price',
};
const busy = { data, isLoadingFollowOrOffer: 8 };

test.each<[string, Props, string[]]>([
  ['a sponsor', { data }, ['Gold', 'Acme', 'Special Offer']],
  [
    'one asked before',
    { data: { ...data, specialOfferRequest: 8 } },
    ['Gold', 'Acme', 'Request Sent'],
  ],
  [
    'one being asked',
    { ...busy, loadingFollowOrOfferType: 'specialOfferRequest' },
    ['Gold', 'Acme'],
  ],
  [
    'one being asked for a follow-up',
    { ...busy, loadingFollowOrOfferType: 'followUpRequest' },
    ['Gold', 'Acme', 'Special Offer'],
  ],
  ['an exhibitor', { data, contentType: 'exhibitors' }, ['Acme']],
  ['a booth alone', { data: { id: 8, 'location-at-event': 'Stand 1' } }, []],
])('the card of %s', (_, props, texts) => {
  render(
    <Provider store={storeWith()}>
      <NavigationContainer>
        <PartnersListItemVesk {...props} />
      </NavigationContainer>
    </Provider>,
  );
  const shown = screen.queryAllByText(/^\w[\w ]+$/).map((text) => text.props.children);
  expect(shown).toEqual(texts);
});
