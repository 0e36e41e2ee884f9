/*
 * Checks which address each profile opener hands to the platform and what happens to one that is
 * refused. `installAppsFor` sets which apps count as installed, and `openedAddresses` shows where
 * the openers led. The outer `beforeEach` starts from no apps, so a block or test names just those
 * it needs.
 */
import { installAppsFor, openedAddresses } from 'tests/platform/links';
import { onError } from '@/foundation/errors/onError';
import {
  viewFacebookUserProfile,
  viewLinkedinUserProfile,
  viewTwitterProfilePage,
} from '@/foundation/links/profileLinks';

jest.mock('@/foundation/errors/onError', () => ({ onError: jest.fn() }));

beforeEach(() => installAppsFor());

describe('where the network’s app is installed', () => {
  beforeEach(() => installAppsFor('twitter', 'linkedin'));

  test('the profile opens there', async () => {
    await viewTwitterProfilePage(null, 'anna');
    await viewLinkedinUserProfile(null, 'https://www.linkedin.com/in/anna/details');
    expect(openedAddresses).toEqual(['twitter://user?screen_name=anna', 'linkedin://in/anna']);
  });
});

test('elsewhere the web page opens', async () => {
  await viewTwitterProfilePage(null, 'https://www.x.com/@anna/?s=21');
  // The first ".com/" ends the host, so "#!/" goes with it and the query is cut at "?". Matching
  // up to the last ".com/" would leave "links" as the name.
  await viewTwitterProfilePage(null, 'X.COM/#!/anna?from=https://example.com/links');
  await viewTwitterProfilePage(null, '../../b?c');
  await viewLinkedinUserProfile(null, 'linkedin.com/in/anna');
  await viewFacebookUserProfile(null, 'http://facebook.com/anna');
  expect(openedAddresses).toEqual([
    'https://x.com/anna',
    'https://x.com/anna',
    'https://x.com/',
    'https://linkedin.com/in/anna',
    'http://facebook.com/anna',
  ]);
});

test.each([viewLinkedinUserProfile, viewFacebookUserProfile])(
  'an address that steers another app is a failure: %p',
  async (view) => {
    // With "shop" installed, the empty list comes from `toWebAddress` throwing, not from a missing
    // app.
    installAppsFor('linkedin', 'shop');
    const before = jest.fn();
    await view(before, 'shop://buy/now');
    expect(before).toHaveBeenCalledTimes(1);
    expect(openedAddresses).toEqual([]);
    expect(onError).toHaveBeenCalledWith({ error: expect.any(Error) });
  },
);
