/** A page may not look into the clipboard unasked. */
export const readClipboard = async () => '';
