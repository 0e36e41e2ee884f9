/** A page may not look into the clipboard unasked. */
export const readClipboard = async () => '';

export const writeClipboard = (text: string) => navigator.clipboard.writeText(text);
