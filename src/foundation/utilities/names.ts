import { validateString } from '@/foundation/utilities/validateString';

type Text = string | null | undefined;

const capitalise = (text: string) => {
  const [first = '', ...rest] = text;
  return first.toUpperCase() + rest.join('');
};

/** The joiner stands between the two only where both are there: "Engineer @ Acme". */
export const concatFirstAndLastNames = (first: Text, second: Text, joiner?: string) =>
  [first, first && second && joiner, second].filter(Boolean).join(' ');

type Named = Partial<Record<'prefix' | 'name' | 'firstname' | 'lastname' | 'suffix', Text>>;

/** "Dr. Jane Doe, PhD" */
export function fullName({ prefix, name, firstname, lastname, suffix }: Named) {
  const ownName = name ?? concatFirstAndLastNames(firstname, lastname);
  return `${concatFirstAndLastNames(prefix, ownName)}${suffix ? `, ${suffix}` : ''}`;
}

export const getNameWithCapitals = (firstName: Text, lastName: Text) =>
  [firstName, lastName].filter(validateString).map(capitalise).join(' ');

/** First and last name, of a name that is given as a whole. */
export function splitName(name = '') {
  const [firstName, ...others] = name.trim().split(/\s+/);
  return { firstName, lastName: others.pop() };
}

export function getFirstLetter(text: unknown) {
  const [first = ''] = typeof text === 'string' ? text : '';
  return first.toUpperCase();
}

const VIEWED = 'just viewed your profile';

/** Splits "Anna just viewed your profile" into her name and the rest, which gains what she does. */
export function getFullText(notice: string, person: { title?: Text; company?: Text }) {
  const start = notice.indexOf(VIEWED);
  const name = notice.slice(0, Math.max(start, 0)).trim();
  if (!name) return { name, restOfText: notice };

  const work = concatFirstAndLastNames(person.title, person.company, 'at');
  return { name, restOfText: `${work ? `, ${work}, ` : ' '}${notice.slice(start)}` };
}
