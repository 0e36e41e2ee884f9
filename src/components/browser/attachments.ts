import { files } from '@/platform/files';

const PREFIX = 'tarvAttachment_';

const nameOf = (address: string) => PREFIX + address.split('?')[0].split('/').at(-1);

/**
 * Saves the file at an address on the device and resolves with where it is. Opening or sharing it
 * is up to the caller. Of two files with the same name, the later one stays.
 */
export const downloadAndOpenFileFromUrl = (fromUrl = '') =>
  files.download(fromUrl, nameOf(fromUrl));

export const clearDownloadsDirectory = async () => files.deleteAll(PREFIX);
