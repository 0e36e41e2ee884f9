import * as Clipboard from 'expo-clipboard';

export const readClipboard = () => Clipboard.getStringAsync();

export const writeClipboard = async (text: string) => void (await Clipboard.setStringAsync(text));
