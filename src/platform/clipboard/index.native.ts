import * as Clipboard from 'expo-clipboard';

/**
 * Its text, if a web address is on it. An iPhone tells that by itself, but asks the person before the
 * app may read. Android doesn't tell.
 */
export const readCopiedAddress = async () =>
  (await Clipboard.hasUrlAsync()) ? Clipboard.getStringAsync() : '';

export const writeClipboard = async (text: string) => void (await Clipboard.setStringAsync(text));
