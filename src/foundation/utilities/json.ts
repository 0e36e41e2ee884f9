/** An empty text where a value has no JSON form. */
export function safeStringify(value: unknown) {
  try {
    return JSON.stringify(value) ?? '';
  } catch {
    return '';
  }
}

/** Null where a text is not JSON. */
export function safeParse(text: string) {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}
