/** Phones do so by themselves. */
export const followPage = (_appName: string, _getTitle: () => string | undefined) => {};
