/** Whether there is something to show: a text that isn't empty, or a number. */
export const validateString = <Value>(value: Value): value is Value & (string | number) =>
  typeof value === 'number' || (typeof value === 'string' && value !== '');
