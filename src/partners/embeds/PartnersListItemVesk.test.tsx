import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Provider } from 'react-redux';
import { storeWith } from 'tests/storeWith';
import { Picture } from '@/components/pictures/Picture';
import { PartnersListItemVesk } from '@/partners/embeds/PartnersListItemVesk';
import { pictures } from '@/platform/pictures';

type Props = ComponentProps<typeof PartnersListItemVesk>;

const data = {
  id: 8,
  'company-name': 'Acme',
  'tier-label': 'Gold',
  'tier-color': 'c98a1b',
  'offer-text': 'Half price',
};
const card = (props: Props) => (
  <Provider store={storeWith()}>
    <NavigationContainer>
      <PartnersListItemVesk {...props} />
    </NavigationContainer>
  </Provider>
);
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
  render(card(props));
  const shown = screen.queryAllByText(/^\w[\w ]+$/).map((text) => text.props.children);
  expect(shown).toEqual(texts);
});

test.each([
  { width: 1200, height: 150, shown: { width: 180, height: 22.5 } },
  { width: 150, height: 100, shown: { width: 72, height: 48 } },
  { width: 60, height: 480, shown: { width: 6, height: 48 } },
  { width: 90, height: 30, shown: { width: 90, height: 30 } },
])('a logo of $width x $height keeps to its place', async ({ shown, ...size }) => {
  jest.spyOn(pictures, 'measure').mockResolvedValue(size);
  render(card({ data: { ...data, 'logo-url': `https://acme.com/${size.width}.png` } }));
  await act(async () => {});
  const { style } = screen.UNSAFE_getByType(Picture).props;
  expect(StyleSheet.flatten(style)).toMatchObject(shown);
});
