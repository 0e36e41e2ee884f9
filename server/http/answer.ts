/** An answer that is more than a body under status 200. Routes return it or throw it. */
export class Answer {
  constructor(
    readonly status: number,
    readonly body: unknown = {},
    readonly headers: Record<string, string> = {},
  ) {}
}

/** The text that makes the app treat an event as unpublished. */
export const notPublished = () => new Answer(400, 'event not published');

export const notFound = (what: string) => new Answer(404, { error: `There is no ${what}.` });

/** A record by its id, or a refusal that names what is missing. */
export function find<T>(records: Record<number, T>, id: unknown, what: string): T {
  const record = records[Number(id)];
  if (!record) throw notFound(`${what} ${id}`);
  return record;
}

/** Refuses a body that lacks a field. */
export function need<Body extends object>(body: Body, ...fields: (keyof Body & string)[]) {
  const missing = fields.find((field) => body[field] === undefined);
  if (missing) throw new Answer(400, { error: `The body has no "${missing}".` });
}

/** Texts travel as plain text, bytes as they are, everything else as JSON. */
export function toResponse(result: unknown): Response {
  if (result instanceof Response) return result;
  const { status, body, headers } = result instanceof Answer ? result : new Answer(200, result);
  if (body instanceof Uint8Array) return new Response(body as BodyInit, { status, headers });
  const type = typeof body === 'string' ? 'text/plain; charset=utf-8' : 'application/json';
  const text = typeof body === 'string' ? body : JSON.stringify(body ?? {});
  return new Response(text, { status, headers: { 'content-type': type, ...headers } });
}
