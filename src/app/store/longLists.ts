import type { SliceName } from '@/app/store/keptSlices';
import { type Fields, isRecord } from '@/app/store/storedFields';

// Of a long list little changes at a time, so the lists of a slice are stored in pieces. The slice
// holds the numbers of these in their place.

/** Records that are stored together, and the number of their item. */
export type Piece = { at: number; records: unknown[] };

/** About how many characters a piece has. */
const PIECE = 12_000;

/** By slice: how the lists that were read or written lie on the device. None of them ever changes. */
const layouts: { [Name in SliceName]?: WeakMap<unknown[], Piece[]> } = {};

function layoutsOf(name: SliceName) {
  layouts[name] ??= new WeakMap();
  return layouts[name];
}

type Change = (value: unknown) => unknown;

/** Changes what a slice holds, and what each record in it holds. */
function mapValues(slice: Fields, change: Change, isInner = false): Fields {
  return Object.fromEntries(
    Object.entries(slice).map(([field, value]) => {
      const changed = change(value);
      const isOpen = !isInner && changed === value && isRecord(value);
      return [field, isOpen ? mapValues(value, change, true) : changed];
    }),
  );
}

const isListOfRecords = (value: unknown): value is Fields[] =>
  Array.isArray(value) && isRecord(value[0]);

const listsIn = (slice: Fields) =>
  Object.values(slice)
    .flatMap((value) => (isRecord(value) ? Object.values(value) : [value]))
    .filter(isListOfRecords);

/** How many records of a list make a piece, going by a few of them. */
function sizeFor(list: Fields[]) {
  const some = Array.from({ length: 5 }, (_, at) => list[Math.floor((at / 5) * list.length)]);
  return Math.ceil((some.length * PIECE) / JSON.stringify(some).length);
}

/** Takes up the pieces whose records still follow each other, and makes new ones of the rest. */
function divide(list: Fields[], held: Piece[], make: (records: unknown[]) => Piece) {
  const size = sizeFor(list);
  const byFirst = new Map(held.map((piece) => [piece.records[0], piece]));
  const pieces: Piece[] = [];
  let loose: unknown[] = [];
  function settle() {
    for (let at = 0; at < loose.length; at += size) pieces.push(make(loose.slice(at, at + size)));
    loose = [];
  }
  for (let at = 0; at < list.length; ) {
    const piece = byFirst.get(list[at]);
    const isWhole = piece?.records.every((record, index) => record === list[at + index]);
    // A short one joins what comes before it: else each new message would be a piece of its own.
    if (piece && isWhole && (!loose.length || loose.length + piece.records.length > size)) {
      settle();
      pieces.push(piece);
      at += piece.records.length;
    } else {
      loose.push(list[at]);
      at += 1;
    }
  }
  settle();
  return pieces;
}

/**
 * The slice without its lists, the pieces that the device lacks, and the numbers of those that only
 * the slice before needed.
 */
export function takeApart(name: SliceName, slice: Fields, before: Fields = {}) {
  const known = layoutsOf(name);
  const listsBefore = new Set(listsIn(before));
  const held = [...listsBefore].flatMap((list) => known.get(list) ?? []);
  const surplus = new Set(held.map(({ at }) => at));
  const taken = new Set(surplus);
  const fresh: Piece[] = [];
  let next = 0;
  function make(records: unknown[]) {
    while (taken.has(next)) next += 1;
    const piece = { at: next, records };
    next += 1;
    fresh.push(piece);
    return piece;
  }

  const rest = mapValues(slice, (list) => {
    if (!isListOfRecords(list)) return list;
    const pieces = (listsBefore.has(list) && known.get(list)) || divide(list, held, make);
    known.set(list, pieces);
    const inPieces = pieces.map(({ at }) => at);
    for (const at of inPieces) surplus.delete(at);
    return { inPieces };
  });
  return { rest, fresh, surplus: [...surplus] };
}

const isDivided = (value: unknown): value is { inPieces: number[] } =>
  isRecord(value) && Array.isArray(value.inPieces);

/** Puts the lists back into their slice. One that lacks a piece is nothing, which is no list. */
export const putTogether = (
  name: SliceName,
  slice: Fields,
  recordsAt: (at: number) => unknown[] | undefined,
) =>
  mapValues(slice, (value) => {
    if (!isDivided(value)) return value;
    const pieces = value.inPieces.map((at) => ({ at, records: recordsAt(at) ?? [] }));
    if (pieces.some(({ records }) => records.length === 0)) return undefined;
    const list = pieces.flatMap(({ records }) => records);
    layoutsOf(name).set(list, pieces);
    return list;
  });
