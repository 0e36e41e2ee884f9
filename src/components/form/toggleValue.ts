/** The list without a value that it holds, or with a new one at its end. */
export const toggleValue = (list: string[], value: string) =>
  list.includes(value) ? list.filter((one) => one !== value) : [...list, value];
