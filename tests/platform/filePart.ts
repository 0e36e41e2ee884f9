import { File } from 'node:buffer';
import type { FilePart } from '@/platform/filePart/types';

/** The file at each address begins like a picture, and goes on with its address. */
export const filePart: FilePart = async ({ uri, fileName, type }) =>
  new File([new Uint8Array([0xff, 0xd8, 0xff]), uri], fileName, { type }) as Blob;
