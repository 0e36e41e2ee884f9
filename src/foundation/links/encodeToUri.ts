const encode = (text: string) =>
  encodeURIComponent(text).replace(
    /[!'()*]/g,
    (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`,
  );

/** The query text of a flat record, in the order of its keys. Lists and records are written as JSON. */
export const encodeToUri = (record: Record<string, unknown>) =>
  Object.keys(record)
    .filter((key) => record[key] !== undefined)
    .sort()
    .map((key) => {
      const value = record[key];
      const text = typeof value === 'object' ? JSON.stringify(value) : String(value);
      return `${encode(key)}=${encode(text)}`;
    })
    .join('&');
