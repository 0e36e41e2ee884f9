/*
 * Runs `followCopiedLink` over a faked clipboard and link handler, while the record of followed
 * links carries over from call to call. The steps therefore depend on their order.
 */
import { navigation } from 'tests/onScreen';
import { handleLaterLink } from '@/app/startup/appLinks';
import { followCopiedLink } from '@/app/startup/copiedLink';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { readCopiedAddress } from '@/platform/clipboard';

jest.mock('@/app/startup/appLinks', () => ({ handleLaterLink: jest.fn() }));
jest.mock('@/platform/clipboard', () => ({ readCopiedAddress: jest.fn() }));

const followed = () => jest.mocked(handleLaterLink).mock.calls.map(([link]) => link);

test('only the link is taken from the clipboard, and once', async () => {
  const link = `https://go.${AppConfig.shortLinksDomain}/summit`;
  const text = `My PIN is 1234.\nhttps://acme.com/?pin=1234&next=${link} See you there`;
  jest.mocked(readCopiedAddress).mockResolvedValue(text);
  // A falsy first answer leaves the link unrecorded, so the second start hands it over again; the
  // third finds its hash.
  jest.mocked(handleLaterLink).mockResolvedValueOnce(undefined).mockResolvedValue(true);
  for (const _start of ['the link service fails', 'follows it', 'has followed it'])
    await followCopiedLink(navigation);
  expect(followed()).toEqual([link, link]);

  for (const copied of [`${link}-2`, link]) {
    jest.mocked(readCopiedAddress).mockResolvedValue(copied);
    await followCopiedLink(navigation);
  }
  expect(followed()).toEqual([link, link, `${link}-2`]);
});
