import type { AxiosResponse } from 'axios';
import type { TokenSet } from '@/api/types';

type Fields = Record<string, unknown>;

export const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The record that was asked for. Fails for a hotel's sign-in page or half an answer. */
export function recordOf({ data }: AxiosResponse): Fields {
  if (!isRecord(data)) throw new Error('The answer is no record');
  return data;
}

export function listOf({ data }: AxiosResponse): unknown[] {
  if (!Array.isArray(data)) throw new Error('The answer is no list');
  return data;
}

/** The same answer, with its data checked and tidied. */
export const withData = <Data>(answer: AxiosResponse, data: Data): AxiosResponse<Data> => ({
  ...answer,
  data,
});

export const readTokens = (data: unknown): TokenSet | undefined =>
  isRecord(data) && typeof data.access_token === 'string' && data.access_token
    ? (data as TokenSet)
    : undefined;

/** Which fields a record has, for error texts. Its values can be secrets. */
export const maskValues = (value: unknown) =>
  JSON.stringify(value, (_, part) => (typeof part === 'object' ? part : '***'));
