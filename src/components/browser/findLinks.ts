/** Endings that make a link of a word without "www.", so that "e.g." and "Node.js" stay words. */
const ENDINGS = 'com|org|net|edu|gov|info|io|app|dev|events?|[a-z]{2}(?=/)';

const LABELS = '(?:[a-z\\d][a-z\\d-]{0,62}\\.){1,8}';
/** Up to a blank. Brackets come in pairs, and what ends the sentence is no part of it. */
const REST = '(?:(?:\\([^\\s()]*\\)|[^\\s()<>"])*(?:\\([^\\s()]*\\)|[^\\s()<>".,:;!?\'\\]…]))?';
/** Read first, so that no link is found inside. */
const MAIL = '[\\w.+-]{1,64}@[\\w.-]+';

const LINK = new RegExp(
  [
    MAIL,
    `\\b(https?://[^\\s/()<>"]${REST}`,
    `www\\.${LABELS}[a-z]{2,}(?:[/?#:]${REST})?`,
    `${LABELS}(?:${ENDINGS})(?![\\w@-])(?:[/?#:]${REST})?)`,
  ].join('|'),
  'gi',
);

/** A text in pieces, in order. Every second one is a web address. */
export function findLinks(text: string) {
  const pieces: string[] = [];
  let end = 0;
  for (const { 1: link, index } of text.matchAll(LINK)) {
    if (!link) continue;
    pieces.push(text.slice(end, index), link);
    end = index + link.length;
  }
  return [...pieces, text.slice(end)];
}
