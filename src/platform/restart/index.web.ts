/** Starts the app again from its entry. The promise stays open: nothing runs after it. */
export const restartApp = () => {
  window.location.reload();
  return new Promise<void>(() => {});
};
