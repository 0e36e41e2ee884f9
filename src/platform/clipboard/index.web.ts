/** A page may not look into the clipboard unasked. */
export const readCopiedAddress = async () => '';

export const writeClipboard = (text: string) => navigator.clipboard.writeText(text);
