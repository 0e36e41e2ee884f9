import type { FilePart } from './types';

/** React Native reads the file when the form is sent. */
export const filePart: FilePart = async ({ uri, fileName, type }) =>
  ({ uri, name: fileName, type }) as unknown as Blob;
