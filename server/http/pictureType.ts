/** How the files of each kind of picture begin, where they say so. */
const beginnings: [type: string, start: number, text: string][] = [
  ['image/jpeg', 0, '\xff\xd8\xff'],
  ['image/png', 0, '\x89PNG'],
  ['image/gif', 0, 'GIF8'],
  ['image/webp', 8, 'WEBP'],
  ['image/heic', 4, 'ftyp'],
];

/** The content type of a picture, or nothing for any other file. */
export function pictureType(file: Uint8Array): string | undefined {
  const head = Buffer.from(file.subarray(0, 16)).toString('latin1');
  return beginnings.find(([, start, text]) => head.startsWith(text, start))?.[0];
}
