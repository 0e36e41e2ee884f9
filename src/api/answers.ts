import type { AxiosResponse } from 'axios';
import type { TokenSet } from '@/api/types';

export type Fields = Record<string, unknown>;

/** False for what a hotel's sign-in page or a cut connection puts in place of an answer. */
export const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const readTokens = (data: unknown): TokenSet | undefined =>
  isRecord(data) && typeof data.access_token === 'string' && data.access_token
    ? (data as TokenSet)
    : undefined;

/** Which fields a record has, for error texts. Its values can be secrets. */
export const maskValues = (value: unknown) =>
  JSON.stringify(value, (_, part) => (typeof part === 'object' ? part : '***'));

/** The same answer, with its data checked and tidied. */
export const withData = <Data>(answer: AxiosResponse, data: Data): AxiosResponse<Data> => ({
  ...answer,
  data,
});
