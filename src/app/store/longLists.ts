import type { SliceName } from '@/app/store/keptSlices';
import { type Fields, isRecord } from '@/app/store/storedFields';
import { compactJSON } from '@/platform/compactJSON';

// A list of megabytes, of which little changes at a time, is stored in pieces. Its slice then holds
// the list's length in its place.

type LongList = {
  /** The way to it in the slice. */
  path: [string, string?];
  /** Records in a piece: few where single ones change. */
  size: number;
  /** It is a record: a list of its fields is stored. */
  isRecord?: true;
};

const longLists: { [Name in SliceName]?: LongList } = {
  agenda: { path: ['agendaSessions', 'sessions'], size: 10 },
  speaker: { path: ['speakers'], size: 100 },
  community: { path: ['attendeesList'], size: 20 },
  chat: { path: ['messages'], size: 1, isRecord: true }, // a draft changes with each key
};

/** Holds records of the long list again: all of them, or those whose ids are stored. */
const shortLists: { [Name in SliceName]?: [string, string] } = {
  agenda: ['agendaFilteredSessions', 'sessions'],
};

const ALL = 'all';

function getAt(slice: Fields | undefined, [field, inner]: LongList['path']): unknown {
  const value = slice?.[field];
  return inner === undefined ? value : (value as Fields | undefined)?.[inner];
}

const setAt = (slice: Fields, [field, inner]: LongList['path'], value: unknown): Fields => ({
  ...slice,
  [field]: inner === undefined ? value : { ...(slice[field] as Fields), [inner]: value },
});

const listAt = (slice: Fields | undefined, path: LongList['path']) => {
  const list = getAt(slice, path);
  return Array.isArray(list) ? list : undefined;
};

function itemsAt(slice: Fields | undefined, long: LongList): unknown[] | undefined {
  const held = getAt(slice, long.path);
  return long.isRecord && isRecord(held) ? Object.entries(held) : listAt(slice, long.path);
}

type Item = { id: unknown };

const piecesOf = (list: unknown[], size: number) =>
  Array.from({ length: Math.ceil(list.length / size) }, (_, at) =>
    list.slice(at * size, (at + 1) * size),
  );

const isSame = (one: unknown[], other: unknown[] | undefined): boolean =>
  one.length === other?.length &&
  one.every((item, at) => {
    const before = other[at];
    // The fields of a record are pairs, made anew each time.
    return item === before || (Array.isArray(item) && isSame(item, before as unknown[]));
  });

/** The slice without its long list, and the pieces that differ from those of the slice before. */
export function takeApart(name: SliceName, slice: Fields, before?: Fields) {
  const long = longLists[name];
  const list = long && itemsAt(slice, long);
  if (!list) return { rest: slice, pieces: [] };

  const written = piecesOf(itemsAt(before, long) ?? [], long.size);
  const now = piecesOf(list, long.size);
  const pieces = now.flatMap((piece, at) =>
    isSame(piece, written[at]) ? [] : [{ at, text: compactJSON(piece) }],
  );
  const surplus = written.slice(now.length).map((_, at) => ({ at: now.length + at, text: '[]' }));

  const rest = setAt(slice, long.path, list.length);
  return { rest: withIds(name, rest, slice, list), pieces: [...pieces, ...surplus] };
}

function withIds(name: SliceName, rest: Fields, slice: Fields, long: unknown[]) {
  const path = shortLists[name];
  const short = path && listAt(slice, path);
  if (!short) return rest;
  if (isSame(short, long)) return setAt(rest, path, ALL);
  const held = new Set(long);
  return setAt(
    rest,
    path,
    short.map((item) => (held.has(item) ? (item as Item).id : item)),
  );
}

function readPieces(length: number, size: number, pieceAt: (at: number) => string | undefined) {
  const count = Math.ceil(length / size);
  const texts = Array.from({ length: count }, (_, at) => pieceAt(at) ?? '[]');
  return texts.flatMap((text) => JSON.parse(text));
}

/** Puts the list back into its slice. One that lacks a piece stays a number, which is no list. */
export function putTogether(
  name: SliceName,
  slice: Fields,
  pieceAt: (at: number) => string | undefined,
) {
  const long = longLists[name];
  if (!long || !isRecord(slice)) return slice;
  const length = getAt(slice, long.path);
  if (typeof length !== 'number') return slice; // it was stored whole
  const list = readPieces(length, long.size, pieceAt);
  if (list.length !== length) return slice;

  const whole = setAt(slice, long.path, long.isRecord ? Object.fromEntries(list) : list);
  const path = shortLists[name];
  if (path && getAt(whole, path) === ALL) return setAt(whole, path, list);
  const short = path && listAt(whole, path);
  if (!short) return whole;
  const byId = new Map(list.map((item: Item) => [item.id, item]));
  return setAt(
    whole,
    path,
    short.flatMap((item) => (isRecord(item) ? item : (byId.get(item) ?? []))),
  );
}
