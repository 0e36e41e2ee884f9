/*
 * Fetches the file's address and wraps its content in a File with the given name and type.
 */
import type { FilePart } from './types';

export const filePart: FilePart = async ({ uri, fileName, type }) => {
  const content = await fetch(uri);
  return new File([await content.blob()], fileName, { type });
};
