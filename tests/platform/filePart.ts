import { File } from 'node:buffer';
import type { FilePart } from '@/platform/filePart/types';

/** The file at each address is its address. */
export const filePart: FilePart = async ({ uri, fileName, type }) =>
  new File([uri], fileName, { type }) as Blob;
