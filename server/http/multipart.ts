/**
 * Cuts an uploaded form body into its parts by searching for the boundary line that the body opens
 * with. The bytes of the parts are views into one shared copy of the body.
 */
export type Part = { name: string; fileName?: string; type: string; bytes: Uint8Array };

const LINE = '\r\n';

/** Goes by the boundary in the body's first line: the header may name another one, or none. */
export function readMultipart(body: Uint8Array): Part[] {
  const buffer = Buffer.from(body);
  const boundary = buffer.subarray(0, buffer.indexOf(LINE));
  if (!boundary.length) return [];

  const parts: Part[] = [];
  let start = boundary.length + LINE.length;
  for (;;) {
    const end = buffer.indexOf(Buffer.concat([Buffer.from(LINE), boundary]), start);
    const headEnd = buffer.indexOf(LINE + LINE, start);
    if (end < 0 || headEnd < 0 || headEnd > end) return parts;
    const head = buffer.subarray(start, headEnd).toString();
    parts.push({
      name: /\bname="([^"]*)"/i.exec(head)?.[1] ?? '',
      fileName: /\bfilename="([^"]*)"/i.exec(head)?.[1],
      type: /^content-type:\s*(\S+)/im.exec(head)?.[1] ?? 'text/plain',
      bytes: buffer.subarray(headEnd + 2 * LINE.length, end),
    });
    // The last two bytes skipped are a line end or, after the closing boundary, its `--`. Then the
    // next search finds no boundary and the loop returns.
    start = end + LINE.length + boundary.length + LINE.length;
  }
}
