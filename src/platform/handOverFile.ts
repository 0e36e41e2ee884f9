import { openInTab } from '@/platform/openInTab';

/** Void a minute later, when the browser has long taken the file. */
function addressOf(file: File) {
  const address = URL.createObjectURL(file);
  setTimeout(() => URL.revokeObjectURL(address), 60_000);
  return address;
}

export function saveFile(file: File) {
  const link = { href: addressOf(file), download: file.name };
  Object.assign(document.createElement('a'), link).click();
}

export const showFile = (file: File) => openInTab(addressOf(file));
