import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { storeWith } from 'tests/storeWith';
import { CommunityContentEmptyVesk } from '@/community/components/members/CommunityContentEmptyVesk';
import { community } from '@/foundation/texts';

test.each([
  { q: '', greetings: 1 },
  { q: 'zzz', greetings: 0 },
])('an empty answer to “$q” greets the first member $greetings times', ({ q, greetings }) => {
  const store = storeWith({
    eventData: { venueConfigs: { enabled: true, available: true, features: { community: true } } },
    people: { query: '', people: [], listed: { q, offset: 0, count: 20, total: 0 } },
  });
  render(
    <Provider store={store}>
      <NavigationContainer>
        <CommunityContentEmptyVesk />
      </NavigationContainer>
    </Provider>,
  );
  expect(screen.queryAllByText(community.viewMyProfile)).toHaveLength(greetings);
});
