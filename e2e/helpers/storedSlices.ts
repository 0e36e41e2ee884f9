import { createCipheriv, createDecipheriv } from 'node:crypto';

// biome-ignore lint/suspicious/noExplicitAny: journeys look into whatever the app has stored
export type Slices = Record<string, any>;

/** Key and vector, out of the text in which the app keeps them. */
const readPair = (pair: string) => pair.split('!!').map((digits) => Buffer.from(digits, 'hex'));

/** A slice as the app stores it when nobody else may read it. */
export function seal(slice: object, pair: string) {
  const [key, iv] = readPair(pair);
  const cipher = createCipheriv('aes-256-cbc', key, iv);
  const encrypted = Buffer.concat([cipher.update(JSON.stringify(slice)), cipher.final()]);
  return JSON.stringify({ encrypted: encrypted.toString('base64') });
}

function unseal(encrypted: string, pair: string) {
  const [key, iv] = readPair(pair);
  const decipher = createDecipheriv('aes-256-cbc', key, iv);
  const text = Buffer.concat([decipher.update(encrypted, 'base64'), decipher.final()]);
  return JSON.parse(text.toString());
}

/** Opens every stored slice, with its lists in it. Fails when one of them is not whole. */
export function openSlices(plain: Record<string, string>, pair: string): Slices {
  const open = (item: string) => {
    const held = JSON.parse(plain[item]);
    return held.encrypted ? unseal(held.encrypted, pair) : held;
  };
  const names = Object.keys(plain).filter((name) => /^root\/\w+$/.test(name));
  return Object.fromEntries(
    names.map((name) => {
      // A list is stored in pieces, whose numbers stand in its place.
      const withLists = (_: string, value: { inPieces?: number[] } | null) =>
        value?.inPieces ? value.inPieces.flatMap((at) => open(`${name}/${at}`)) : value;
      return [name.slice(5), JSON.parse(JSON.stringify(open(name)), withLists)];
    }),
  );
}
