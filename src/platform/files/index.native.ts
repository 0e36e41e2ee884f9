/*
 * Downloads into the app's document folder and hands files to the system's share view or to a
 * viewer. The address that download resolves with is what share and open take.
 */
import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { open } from 'react-native-file-viewer-turbo';
import { openSystemView } from '@/platform/systemView';
import type { Files } from './types';

/**
 * Swallows errors so that deleteAll reaches the remaining files and a failed download rethrows its
 * own error, not one from the cleanup.
 */
function remove(file: Pick<File, 'exists' | 'delete'>) {
  try {
    if (file.exists) file.delete();
  } catch {} // in use, or gone already
}

export const files: Files = {
  async download(address, name) {
    const file = new File(Paths.document, name);
    try {
      // With idempotent, a file of the same name is overwritten instead of making the download
      // fail.
      await File.downloadFileAsync(address, file, { idempotent: true });
    } catch (error) {
      remove(file); // half an answer, or what an earlier download left
      throw error;
    }
    return file.uri;
  },
  deleteAll(beginning) {
    for (const entry of Paths.document.list())
      if (entry.name.startsWith(beginning)) remove(entry as File);
  },
  share: (file) => openSystemView(() => shareAsync(file)),
  open: (file) => open(decodeURIComponent(file.replace('file://', ''))),
};
