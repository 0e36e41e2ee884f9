import { downloadAndOpenFileFromUrl } from '@/components/browser/attachments';
import { onError } from '@/foundation/errors/onError';
import { files } from '@/platform/files';
import { links } from '@/platform/links';

async function isCalendarEntry(address: string) {
  const { ok, headers } = await fetch(address, { method: 'HEAD' });
  return ok && Boolean(headers.get('content-type')?.includes('text/calendar'));
}

/** What a page hands over: the device knows what to do with a calendar entry, the person with the rest. */
export async function receiveFile(address: string) {
  try {
    if (await isCalendarEntry(address)) await links.open(address);
    else await files.share(await downloadAndOpenFileFromUrl(address));
  } catch (error) {
    onError({ error });
  }
}
