import { mkdtempSync, readlinkSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { type BrowserContext, chromium } from 'playwright-core';
import { BROWSER_OPTIONS, PHONE } from './browser';

/** A browser that can be killed at any moment and finds its data again when it starts anew. */
export class PhoneWithMemory {
  private readonly memory = mkdtempSync(path.join(tmpdir(), 'phone-'));
  private context?: BrowserContext;

  async switchOn() {
    this.context = await chromium.launchPersistentContext(this.memory, {
      ...BROWSER_OPTIONS,
      ...PHONE,
      env: { ...process.env, TMPDIR: this.memory }, // what it leaves behind goes with the rest
    });
    await this.context.addInitScript('globalThis.__name = (named) => named');
    return this.context.pages()[0];
  }

  /** All its processes at once, without a word to any of them. */
  async kill() {
    const lock = readlinkSync(path.join(this.memory, 'SingletonLock')); // `host-processId`
    const closed = this.context?.waitForEvent('close');
    process.kill(-Number(lock.split('-').at(-1)), 'SIGKILL');
    await closed;
  }

  async throwAway() {
    await this.context?.close();
    rmSync(this.memory, { recursive: true, force: true });
  }
}
