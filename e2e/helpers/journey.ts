import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { type Browser, type BrowserContext, chromium } from 'playwright-core';
import { type RunningPlatform, startPlatform } from '../../server/startPlatform';
import { AppInBrowser } from './appInBrowser';
import { BROWSER_OPTIONS, PHONE } from './browser';
import { eventually } from './eventually';
import { PhoneWithMemory } from './phoneWithMemory';

type Options = {
  build?: 'general' | 'qrd-events';
  /** A folder with a built app, in place of the one of `build`. */
  folder?: string;
  colorScheme?: 'light' | 'dark';
  scale?: number;
  /** Where the browser is. Left out: where this machine is. */
  timezoneId?: string;
  /** Milliseconds. Most are over in a few seconds, but machines are busy. */
  timeout?: number;
};

export type World = {
  app: AppInBrowser;
  platform: Control;
  context: BrowserContext;
  /** The phone of a second person, somewhere else. */
  otherPhone: (timezoneId: string) => Promise<AppInBrowser>;
  /** One that can be killed. It is switched off yet. */
  phoneWithMemory: () => PhoneWithMemory;
};

type Story = (world: World) => Promise<void>;

/** The local platform's switches. */
export class Control {
  constructor(readonly running: RunningPlatform) {}

  async ask(method: string, path: string, body?: object) {
    const answer = await fetch(`${this.running.address}/_test/${path}`, {
      method,
      headers: { 'content-type': 'application/json' },
      body: body && JSON.stringify(body),
    });
    if (!answer.ok) throw new Error(`${method} ${path}: ${answer.status} ${await answer.text()}`);
    return answer.json();
  }

  /** Presses a notification. Phones get them from a moment after the app's start on. */
  async pressPush(to: string, data: Record<string, string>) {
    await eventually(async () => assert.ok(this.running.platform.listeners.size > 0));
    await this.ask('POST', 'pushes', { to, data, tapped: true });
  }

  /** The world is made for today, so a name may hold this year. */
  eventName(id: number) {
    return this.running.platform.world.events[id].event.name;
  }
}

const folderOf = { general: process.env.GENERAL_APP, 'qrd-events': process.env.QRD_APP };

let browser: Browser;
before(async () => {
  browser = await chromium.launch(BROWSER_OPTIONS);
});
after(() => browser.close());

/** A story of one person with a new phone and a world of their own. */
export function journey(title: string, story: Story, options: Options = {}) {
  const {
    build = 'general',
    folder = folderOf[build],
    colorScheme = 'light',
    scale,
    timezoneId,
    timeout = 240_000,
  } = options;
  test(title, { timeout }, async () => {
    const running = await startPlatform({ app: folder, scale });
    const contexts: BrowserContext[] = [];
    const phones: PhoneWithMemory[] = [];
    async function newPhone(zone?: string) {
      const context = await browser.newContext({ ...PHONE, colorScheme, timezoneId: zone });
      contexts.push(context);
      // The compiler names inner functions with this helper, which the page doesn't have.
      await context.addInitScript('globalThis.__name = (named) => named');
      return new AppInBrowser(await context.newPage(), running.address);
    }
    function phoneWithMemory() {
      const phone = new PhoneWithMemory();
      phones.push(phone);
      return phone;
    }
    try {
      const app = await newPhone(timezoneId);
      const platform = new Control(running);
      const context = app.page.context();
      await story({ app, platform, context, otherPhone: newPhone, phoneWithMemory });
    } finally {
      for (const context of contexts) await context.close();
      for (const phone of phones) await phone.throwAway();
      await running.close();
    }
  });
}
