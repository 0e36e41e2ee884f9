// What phones have beyond the libraries of tsconfig.phone.json. TypeScript's own declarations of
// these come in one piece with things that phones lack.

interface ReadonlyArray<T> {
  findLast(matches: (item: T, at: number) => unknown): T | undefined;
  findLastIndex(matches: (item: T, at: number) => unknown): number;
  toReversed(): T[];
  toSpliced(start: number, count?: number, ...items: T[]): T[];
  with(at: number, item: T): T[];
}
interface Array<T>
  extends Pick<
    ReadonlyArray<T>,
    'findLast' | 'findLastIndex' | 'toReversed' | 'toSpliced' | 'with'
  > {}

interface String {
  matchAll(pattern: RegExp): IterableIterator<RegExpExecArray>;
}

declare function setTimeout<Given>(
  work: (nothing: Given | undefined) => void,
  delay?: number,
): number;
declare function atob(base64: string): string;
declare function btoa(bytes: string): string;
declare function structuredClone<Value>(value: Value): Value;
declare class TextEncoder {
  encode(text: string): Uint8Array;
}
declare class TextDecoder {
  constructor(encoding?: 'utf-8', options?: { fatal?: boolean });
  decode(bytes: Uint8Array): string;
}
