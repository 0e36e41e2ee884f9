/**
 * Some browsers open a tab only at once after a press, and what it shows often has to be fetched
 * first. There it takes the app's place. "noopener" would hide whether a tab has come.
 */
export function openInTab(address: string) {
  const tab = window.open(address, '_blank');
  if (tab) tab.opener = null;
  else window.location.assign(address);
}
