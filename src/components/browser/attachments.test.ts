import { files, saved, served, shared } from 'tests/platform/files';
import { installAppsFor, openedAddresses } from 'tests/platform/links';
import {
  clearDownloadsDirectory,
  downloadAndOpenFileFromUrl,
} from '@/components/browser/attachments';
import { receiveFile } from '@/components/browser/receiveFile';
import { onError } from '@/foundation/errors/onError';

jest.mock('@/foundation/errors/onError', () => ({ onError: jest.fn() }));

test.each([
  ['https://acme.com/files/plan.pdf?token=1/2', 'tarvAttachment_plan.pdf'],
  ['https://acme.com/files/plan.pdf#2', 'tarvAttachment_plan.pdf#2'],
  ['https://acme.com/files/', 'tarvAttachment_'],
])('%s is kept as %s until the downloads are cleared', async (address, name) => {
  served.add(address);
  await files.download(address, 'my notes');
  expect(await downloadAndOpenFileFromUrl(address)).toBe(name);
  await clearDownloadsDirectory();
  expect([...saved]).toEqual(['my notes']);
});

describe('a page hands over a file', () => {
  const address = 'https://acme.com/talk.ics';
  const answerWith = (type: string, ok = true) =>
    jest.spyOn(global, 'fetch').mockResolvedValue({
      ok,
      headers: new Headers(type ? { 'content-type': type } : {}),
    } as never);

  beforeEach(() => {
    installAppsFor();
    served.clear();
    shared.length = 0;
    jest.mocked(onError).mockClear();
  });

  test.each([
    { type: 'text/calendar; charset=utf-8', ok: true, opens: [address], shares: [] },
    { type: 'text/calendar', ok: false, opens: [], shares: ['tarvAttachment_talk.ics'] },
    { type: '', ok: true, opens: [], shares: ['tarvAttachment_talk.ics'] },
  ])('of type "$type" (found: $ok)', async ({ type, ok, opens, shares }) => {
    answerWith(type, ok);
    served.add(address);
    await receiveFile(address);
    expect([openedAddresses, shared]).toEqual([opens, shares]);
    expect(onError).not.toHaveBeenCalled();
  });

  test('that is not there', async () => {
    answerWith('application/pdf');
    await receiveFile(address);
    expect(shared).toEqual([]);
    expect(onError).toHaveBeenCalledTimes(1);
  });
});
