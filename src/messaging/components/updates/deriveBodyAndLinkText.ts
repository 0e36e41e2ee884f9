/**
 * "Anna invited you to a meeting. See details.": what happened, and what to press. That is the last
 * sentence, since a full stop before it may belong to a name.
 */
export function deriveBodyAndLinkText(text: string) {
  const told = text.trim().replace(/\.$/, '');
  const end = told.lastIndexOf('. ');
  return end < 0
    ? { bodyText: told, linkText: '' }
    : { bodyText: told.slice(0, end), linkText: told.slice(end + 2) };
}
