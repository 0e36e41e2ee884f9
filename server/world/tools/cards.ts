import { readFileSync } from 'node:fs';
import path from 'node:path';

/** One entry of a content file: a heading, a line of facts, and some text. */
export type Card = { heading: string; facts: string[]; text: string; quote: string };

export type Chapter = { title: string; cards: Card[] };

/** Reads the files in `content/`. `# ` begins a chapter, `## ` a card, `> ` its quote. */
export function readChapters(files: string[]): Chapter[] {
  return files.flatMap((file) => {
    const page = typeset(readFileSync(path.join(__dirname, '..', 'content', file), 'utf8'));
    return page
      .split(/^# /m)
      .slice(1)
      .map((chapter) => {
        const [title, ...cards] = chapter.split(/^## /m);
        return { title: title.split('\n')[0].trim(), cards: cards.map(readCard) };
      });
  });
}

function readCard(card: string): Card {
  const [heading, facts, ...lines] = card.split('\n').filter((line) => line.trim() !== '');
  const isQuote = (line: string) => line.startsWith('> ');
  return {
    heading: heading.trim(),
    facts: facts.split(' · ').map((fact) => fact.trim()),
    text: lines.filter((line) => !isQuote(line)).join('\n\n'),
    quote: lines
      .filter(isQuote)
      .map((line) => line.slice(2))
      .join(' '),
  };
}

/** The files are written with a keyboard's quotes; printed, they look better. */
const typeset = (text: string) => text.replace(/"([^"\n]*)"/g, '“$1”').replace(/'/g, '’');
