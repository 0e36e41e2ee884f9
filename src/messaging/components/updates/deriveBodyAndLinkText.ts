/** "Anna invited you to a meeting. See details.": what happened, and what to press. */
export function deriveBodyAndLinkText(text: string) {
  const sentences = text
    .split('.')
    .filter(Boolean)
    .map((sentence) => sentence.trim());
  const [first = '', second = '', third] = sentences;
  return third === undefined
    ? { bodyText: first, linkText: second }
    : { bodyText: `${first}. ${second}`, linkText: third };
}
