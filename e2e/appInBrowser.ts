import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { DeviceStorage } from './deviceStorage';
import { leaveLastRun } from './lastRun';

/** The app as a person meets it: by what can be read and pressed. */
export class AppInBrowser {
  readonly storage: DeviceStorage;

  constructor(
    readonly page: Page,
    readonly address: string,
  ) {
    page.setDefaultTimeout(15_000);
    this.storage = new DeviceStorage(page);
  }

  /** Starts the app, by a link when a query is given. */
  async open(query = '') {
    await this.page.goto(`${this.address}/${query}`);
  }

  /** Leaves the device as after a day in the event under way; the app is not started yet. */
  async followEvent(email = 'anna@example.com') {
    await this.page.goto(`${this.address}/_test/mailbox`);
    return leaveLastRun(this.address, this.storage, email);
  }

  async sees(text: string | RegExp) {
    await this.page.getByText(text).first().waitFor();
  }

  async seesNo(text: string | RegExp) {
    assert.equal(await this.page.getByText(text).filter({ visible: true }).count(), 0);
  }

  async press(name: string | RegExp) {
    await this.page.getByRole('button', { name }).first().click();
  }

  /** The computed colour behind a text, as the person sees it. */
  async colorBehind(text: string | RegExp) {
    return this.page
      .getByText(text)
      .first()
      .evaluate((element) => {
        for (let at: Element | null = element; at; at = at.parentElement) {
          const { backgroundColor } = getComputedStyle(at);
          if (!/rgba\(.*, 0\)|transparent/.test(backgroundColor)) return backgroundColor;
        }
        return 'none';
      });
  }

  /** Where pictures are wanted, JOURNEY_PICTURES names the folder for them. */
  async picture(name: string) {
    const folder = process.env.JOURNEY_PICTURES;
    if (folder) await this.page.screenshot({ path: `${folder}/${name}.png` });
  }
}
