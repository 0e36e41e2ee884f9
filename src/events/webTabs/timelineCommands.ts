import { downloadAndOpenFileFromUrl } from '@/components/browser/attachments';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import type { RootNavigation } from '@/foundation/navigation/types';
import type { AsyncAction } from '@/foundation/store/types';
import { handleExportContact, openChat } from '@/messaging/actions';
import { files } from '@/platform/files';

/** What the page asks for. Without a type, it is the address of a file. */
type Command =
  | { eventType: 'chatClicked'; accountEmail: string }
  | ({ eventType: 'exportContactClicked' } & Parameters<typeof handleExportContact>[0]);

async function shareFile(address: unknown) {
  if (typeof address !== 'string' || !/^https?:\/\//i.test(address)) {
    throw new Error('Not the address of a file');
  }
  await files.share(await downloadAndOpenFileFromUrl(address));
}

/** Shared by all timelines: a command that comes while another one runs is dropped. */
let isBusy = false;

/** Does what the badge timeline asks for. A failure is told of, and goes no further. */
export const runTimelineCommand =
  (text: string, navigation: RootNavigation): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    if (isBusy) return;
    isBusy = true;
    try {
      const command: Command = JSON.parse(text);
      if (command?.eventType === 'chatClicked') {
        await dispatch(openChat(command.accountEmail, navigation));
      } else if (command?.eventType === 'exportContactClicked') await handleExportContact(command);
      else await shareFile(command);
    } catch (error) {
      onError({ error, errorType: ERROR_TYPES.timelineCommandError });
    } finally {
      isBusy = false;
    }
  };
