/*
 * Answers requests with the files of one folder and falls back to `index.html` when an address has
 * no file, except for hashed names, which are then not found. `load` reads a file from disk and
 * keeps it in a map shared by all requests until its modification time changes. The handler then
 * sets the caching headers, answers 304 if the browser has the same content, and otherwise sends
 * the file, packed where that helps. Packed copies live on the same record, so they go when the
 * file is read anew.
 */
import { createHash } from 'node:crypto';
import { readFile, stat } from 'node:fs/promises';
import path from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import type { Context } from 'hono';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.svg': 'image/svg+xml',
  '.txt': 'text/plain; charset=utf-8',
  '.webmanifest': 'application/manifest+json',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.gif': 'image/gif',
  '.ico': 'image/x-icon',
  '.woff2': 'font/woff2',
  '.woff': 'font/woff',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.mp4': 'video/mp4',
};
/**
 * These formats are compressed already, so packing them costs time and gains little. SVG is text
 * and is left out by the lookahead; `font/woff` covers woff2 too.
 */
const ALREADY_SMALL = /^(image\/(?!svg)|video|font\/woff)/;
/** A name that changes with the content, such as `index-3f2a….js`. */
const HASHED = /[-.][0-9a-f]{16,}\.[\w.]+$/;

/** Good enough to be small, quick enough not to keep the first visitor waiting. */
const quality = { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } };
const packers = {
  br: (content: Buffer) => promisify(brotliCompress)(content, quality),
  gzip: (content: Buffer) => promisify(gzip)(content),
};
type Encoding = keyof typeof packers;

type File = {
  changed: number;
  type: string;
  etag: string;
  content: Buffer;
  /**
   * Promises are kept, not finished buffers, so requests that arrive during the packing wait for
   * the same work.
   */
  packed: Partial<Record<Encoding, Promise<Buffer>>>;
};

/**
 * `decodeURIComponent` throws on a malformed address such as `/%`. It is then used as it stands,
 * finds no file and leads to the page.
 */
const plainText = (address: string) => {
  try {
    return decodeURIComponent(address);
  } catch {
    return address;
  }
};

/** Serves the browser app. An address without a file is a page of the app: index.html. */
export function appFiles(folder: string) {
  const root = path.resolve(folder);
  const files = new Map<string, File>();

  async function load(name: string): Promise<File | undefined> {
    const place = path.join(root, name);
    // `path.join` has resolved any `..` by now, so a place outside the folder no longer starts
    // with the root. The separator matters: without it a neighbour such as `dist-old` would pass
    // for `dist`.
    if (!place.startsWith(root + path.sep)) return undefined;
    const found = await stat(place).catch(() => undefined);
    if (!found?.isFile()) return undefined;
    const known = files.get(place);
    // The file is checked on disk at each request, but read again only if it has changed, so a new
    // build shows without a restart.
    if (known?.changed === found.mtimeMs) return known;
    const content = await readFile(place);
    const file = {
      changed: found.mtimeMs,
      type: TYPES[path.extname(place).toLowerCase()] ?? 'application/octet-stream',
      etag: `"${createHash('sha1').update(content).digest('base64url')}"`,
      content,
      packed: {},
    };
    files.set(place, file);
    return file;
  }

  return async (c: Context) => {
    const name = plainText(c.req.path);
    const isHashed = HASHED.test(name);
    const asked = await load(name);
    // A page in place of a missing script would be taken for code by the browser and cached as
    // immutable, so hashed names get no fallback.
    const file = asked ?? (isHashed ? undefined : await load('/index.html'));
    if (!file) return c.notFound();

    const isPage = file.type === TYPES['.html'];
    const caching = isHashed ? 'public, max-age=31536000, immutable' : 'no-cache';
    const headers: Record<string, string> = {
      'content-type': file.type,
      'cache-control': isPage ? 'no-store' : caching,
      etag: file.etag,
      vary: 'accept-encoding',
    };
    // This comes before the packing, so a browser that has the file costs no compression.
    if (c.req.header('if-none-match') === file.etag) return c.body(null, 304, headers);

    const accepted = c.req.header('accept-encoding') ?? '';
    const encoding = (['br', 'gzip'] as const).find((name) => accepted.includes(name));
    if (!encoding || ALREADY_SMALL.test(file.type)) return send(file.content);
    // Only the first request for an encoding starts the packing; later ones find its promise here.
    file.packed[encoding] ??= packers[encoding](file.content);
    headers['content-encoding'] = encoding;
    return send(await file.packed[encoding]);

    function send(content: Buffer) {
      return c.body(new Uint8Array(content), 200, headers);
    }
  };
}
