/** Search in one field, whatever the case. An empty search finds every field that is there. */
export const isIncludingText = (value: unknown, search = '') =>
  value !== undefined &&
  value !== null &&
  String(value).toLowerCase().includes(search.toLowerCase());
