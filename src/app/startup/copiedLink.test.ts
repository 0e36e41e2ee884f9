import { navigation } from 'tests/onScreen';
import { setConnected } from 'tests/platform/network';
import { handleLaterLink } from '@/app/startup/appLinks';
import { followCopiedLink } from '@/app/startup/copiedLink';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { readCopiedAddress } from '@/platform/clipboard';

jest.mock('@/app/startup/appLinks', () => ({ handleLaterLink: jest.fn() }));
jest.mock('@/platform/clipboard', () => ({ readCopiedAddress: jest.fn() }));

const followed = () => jest.mocked(handleLaterLink).mock.calls.map(([link]) => link);

test('only the link is taken from the clipboard, and once', async () => {
  const link = `https://go.${AppConfig.shortLinksDomain}/summit`;
  jest.mocked(readCopiedAddress).mockResolvedValue(`My PIN is 1234.\n${link} See you there`);
  setConnected(false);
  await followCopiedLink(navigation);
  expect(followed()).toEqual([]);

  setConnected(true);
  for (const _start of [1, 2]) await followCopiedLink(navigation);
  expect(followed()).toEqual([link]);

  for (const copied of [`${link}-2`, link]) {
    jest.mocked(readCopiedAddress).mockResolvedValue(copied);
    await followCopiedLink(navigation);
  }
  expect(followed()).toEqual([link, `${link}-2`]);
});
