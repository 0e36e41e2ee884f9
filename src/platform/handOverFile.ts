/** Hands a file to the browser, which shows or saves it. The link is void a minute later. */
export function handOverFile(file: File, link: { download?: string; target?: string }) {
  const href = URL.createObjectURL(file);
  Object.assign(document.createElement('a'), { href, ...link }).click();
  setTimeout(() => URL.revokeObjectURL(href), 60_000);
}
