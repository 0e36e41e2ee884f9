import { processColor } from 'react-native';
import * as v from '@/api/valibot';
import { maskAddress } from '@/foundation/logging/masks';
import { inUtc, isTimeStampValid } from '@/foundation/time/timestamps';

type Schema = v.GenericSchema;

// What a record can't do without

export const id = v.pipe(v.number(), v.minValue(1));
export const filledText = v.pipe(v.string(), v.nonEmpty());
/** Some records are numbered, others have a text. */
export const anyId = v.union([id, filledText]);
/** One word, which a hotel's sign-in page is not. */
export const token = v.pipe(v.string(), v.regex(/^[^\s<>]+$/));

/** An instant as ISO text, which may go back to the server: as it was written. */
export const writtenInstant = v.pipe(
  v.string(),
  v.check((written) => Number.isFinite(Date.parse(inUtc(written)))),
);
/** The same to read only. */
export const instant = v.pipe(writtenInstant, v.transform(inUtc));

// Fields that fall back

export const text = v.fallback(v.string(), '');
export const flag = v.fallback(v.boolean(), false);
export const count = v.fallback(v.pipe(v.number(), v.minValue(0)), 0);
export const maybe = <S extends Schema>(schema: S) => v.fallback(v.optional(schema), undefined);
export const maybeText = maybe(filledText);
/** Milliseconds since the epoch. */
export const maybeTime = maybe(v.pipe(v.number(), v.check<number>(isTimeStampValid)));

const COLOR = /^(#([0-9a-f]{3,4}|[0-9a-f]{6}|[0-9a-f]{8})|rgba?\([\d\s.,]+\))$/i;

/** "navy" as digits, from which other colours can be mixed. */
function inDigits(color: string) {
  const argb = COLOR.test(color) ? undefined : processColor(color.toLowerCase());
  if (typeof argb !== 'number') return color;
  const digits = (argb >>> 0).toString(16).padStart(8, '0');
  return `#${digits.slice(2)}${digits.startsWith('ff') ? '' : digits.slice(0, 2)}`;
}

export const color = v.pipe(v.string(), v.transform(inDigits), v.regex(COLOR));

// Lists and records

/** A bad entry costs that entry. What is no list, or has nothing but bad entries, fails. */
export const goodOnes = <S extends Schema>(entry: S) =>
  v.pipe(
    v.array(maybe(entry)),
    v.check((all) => all.length === 0 || all.some((one) => one !== undefined)),
    v.transform((all) => all.filter((one) => one !== undefined) as v.InferOutput<S>[]),
  );

/** A list that its record can do without. */
export const list = <S extends Schema>(entry: S) => v.fallback(goodOnes(entry), []);

/** Where there is nothing to tell, the server sends no body at all. */
export const emptyAs = <S extends Schema>(meant: unknown, schema: S) =>
  v.pipe(
    v.unknown(),
    v.transform((body) => (body === '' ? meant : body)),
    schema,
  );

export const goodOnesOrNone = <S extends Schema>(entry: S) => emptyAs([], goodOnes(entry));

/** The list that an answer holds. The server may leave it out where it is empty. */
export const listOrNone = <S extends Schema>(entry: S) => v.nullish(goodOnes(entry), []);

/** A record without an id is known by having any of its fields: `{"error": "busy"}` has none. */
export const recognised = <S extends Schema & { entries: object }>(record: S) =>
  v.pipe(
    v.custom((body) => Object.keys(record.entries).some((field) => field in Object(body))),
    record,
  );

/** A record that the server may send without any field, or not at all, when it has nothing to say. */
export const recognisedOrNone = <S extends Schema & { entries: object }>(record: S) =>
  v.pipe(
    v.unknown(),
    v.transform(Object),
    v.check(
      (body) =>
        Object.keys(body).length === 0 || Object.keys(record.entries).some((name) => name in body),
    ),
    record,
  );

// The door

type Answer = { data: unknown; status?: number; config?: { url?: string } };

/** The answer's body, tidied. A failure says where it was wrong, never how: that can be a secret. */
export function read<S extends Schema>(schema: S, { data, config }: Answer): v.InferOutput<S> {
  const { success, output, issues } = v.safeParse(schema, data);
  if (success) return output;
  const call = config?.url ? maskAddress(config.url).split('?')[0] : 'the server';
  throw new Error(`The answer of ${call} has no usable ${v.getDotPath(issues[0]) ?? 'body'}`);
}

/** For a call that has succeeded with this status only. */
export function withStatus<Whole extends Answer>(status: number, answer: Whole) {
  if (answer.status !== status) throw new Error(`Wrong status: ${answer.status}`);
  return answer;
}

/** Nothing, where a value is not of this kind. */
export const tidied = <S extends Schema>(schema: S, value: unknown): v.InferOutput<S> | undefined =>
  v.parse(maybe(schema), value);
