import type { Page } from 'playwright-core';

/** Characters that the app writes to the device for what somebody does. */
export async function writtenBy(page: Page, act: () => Promise<void>) {
  await page.evaluate(() => {
    const counted = { written: 0 };
    Object.assign(window, { counted });
    const put = IDBObjectStore.prototype.put;
    IDBObjectStore.prototype.put = function (value, key) {
      // The browser's copy gets the same again.
      if (this.transaction.db === window.appDatabase) counted.written += String(value).length;
      return put.call(this, value, key);
    };
  });
  await act();
  await page.waitForTimeout(1000);
  return page.evaluate(
    () => (window as unknown as { counted: { written: number } }).counted.written,
  );
}
