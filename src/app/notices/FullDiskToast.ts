import { useEffect } from 'react';
import { storage } from '@/foundation/texts';
import { showToast, UNTIL_CLOSED } from '@/foundation/toast';
import { isDiskFull, onStorageFailure } from '@/platform/storageFailures';

function announce(failure: unknown) {
  if (isDiskFull(failure)) showToast(storage.full, { duration: UNTIL_CLOSED, showClose: true });
}

/** Says once that nothing more can be kept. Stands after the toast host, which it needs at once. */
export function FullDiskToast() {
  useEffect(() => onStorageFailure(announce), []);
  return null;
}
