import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { DeviceStorage } from './deviceStorage';
import { eventually } from './eventually';
import { leaveLastRun } from './lastRun';

/** Runs in the page. */
function colorBehind(element: Element) {
  for (let at: Element | null = element; at; at = at.parentElement) {
    const { backgroundColor } = getComputedStyle(at);
    if (!/rgba\(.*, 0\)|transparent/.test(backgroundColor)) return backgroundColor;
  }
  return 'none';
}

/** The app as a person meets it: by what can be read and pressed. */
export class AppInBrowser {
  readonly storage: DeviceStorage;

  constructor(
    readonly page: Page,
    readonly address: string,
  ) {
    page.setDefaultTimeout(40_000);
    this.storage = new DeviceStorage(page);
  }

  /** Starts the app, by a link when a query is given. */
  async open(query = '') {
    await this.page.goto(`${this.address}/${query}`);
  }

  /** Leaves the device as after a day in the event, the one under way; the app is not started yet. */
  async followEvent(email = 'anna@example.com', eventId = 77) {
    await this.page.goto(`${this.address}/_test/mailbox`);
    return leaveLastRun(this.address, this.storage, email, eventId);
  }

  /** Signs in on a new device. */
  async signIn(email: string, link = '') {
    await this.open(link);
    await this.enterAddress(email);
  }

  /** On the login page. The confirmation mail is answered at once. */
  async enterAddress(email: string) {
    await fetch(`${this.address}/_test/devices/confirm`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ email, always: true }),
    });
    await this.page.getByPlaceholder('Enter the email you used').fill(email);
    await this.press('Login via email link');
  }

  /** Waits until the browser holds the app, a hundred files that it fetches a moment after the start. */
  keeps(text = '<html') {
    return eventually(async () => {
      const kept = await this.page.evaluate(async () => (await caches.match('/'))?.text());
      assert.ok(kept?.includes(text));
    }, 60_000);
  }

  /** Waits until the device knows that this route is in front. */
  hasSavedPlace(route: string) {
    return eventually(async () => {
      const { NAVIGATION_STATE } = await this.storage.waitFor('NAVIGATION_STATE');
      let place = { name: '', state: JSON.parse(NAVIGATION_STATE) };
      while (place.state) place = place.state.routes[place.state.index];
      assert.equal(place.name, route);
    });
  }

  /** Another tab of the same browser; the app is not started there yet. */
  async newTab() {
    return new AppInBrowser(await this.page.context().newPage(), this.address);
  }

  seesItIsElsewhere() {
    return this.sees('Continued in another tab');
  }

  /** Goes to another app for a moment. */
  async comeBack() {
    await this.page.evaluate(() => {
      for (const value of ['hidden', 'visible']) {
        Object.defineProperty(document, 'visibilityState', { value, configurable: true });
        document.dispatchEvent(new Event('visibilitychange'));
      }
    });
  }

  /** Waits until the app stands on the last entry of the browser's history, and that is its own. */
  async guardsBack() {
    await this.page.waitForFunction(() => history.state?.guard?.length === history.length);
  }

  /** The browser's Back, once the app is ready for it. */
  async goBack() {
    await this.guardsBack();
    await this.page.goBack({ waitUntil: 'commit' });
  }

  async sees(text: string | RegExp) {
    await this.page.getByText(text).filter({ visible: true }).first().waitFor();
  }

  async seesLoginPage() {
    await this.page.getByPlaceholder('Enter the email you used to register').waitFor();
  }

  /** Waits for a text that is on its way out. */
  async seesNo(text: string | RegExp) {
    const shown = this.page.getByText(text).filter({ visible: true }).first();
    await shown.waitFor({ state: 'detached' });
  }

  /** A text is the whole name: "Ok" is part of many a session's title. */
  async press(name: string | RegExp, role: 'button' | 'tab' = 'button') {
    await this.page.getByRole(role, { name, exact: true }).first().click();
  }

  /** Presses "Try again" until the text is there. The app tries by itself, too: then the button goes. */
  async tryAgainUntil(text: string) {
    const wanted = this.page.getByText(text).filter({ visible: true }).first();
    const button = this.page.getByRole('button', { name: 'Try again', exact: true }).first();
    await eventually(async () => {
      if (!(await wanted.isVisible())) await button.click({ timeout: 1000 });
      await wanted.waitFor({ timeout: 5000 });
    });
  }

  /** Presses an event in a list, where its name stands beside its days and its place. */
  async choose(eventName: string) {
    await this.page.getByRole('button', { name: eventName }).first().click();
  }

  /** The colour as the browser computes it: `rgb(255, 255, 255)`. */
  async seesBehind(text: string | RegExp, color: string) {
    const element = this.page.getByText(text).filter({ visible: true }).first();
    await eventually(async () => assert.equal(await element.evaluate(colorBehind), color));
  }

  /** Where pictures are wanted, JOURNEY_PICTURES names the folder for them. */
  async picture(name: string) {
    const folder = process.env.JOURNEY_PICTURES;
    if (folder) await this.page.screenshot({ path: `${folder}/${name}.png` });
  }
}
