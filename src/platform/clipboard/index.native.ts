import * as Clipboard from 'expo-clipboard';

export const readClipboard = () => Clipboard.getStringAsync();
