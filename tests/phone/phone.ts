import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { format } from 'node:util';
import general from '../../builds/general.json';
import { AppOnPhone } from './appOnPhone';
import { becomePhoneEngine } from './engine';
import { type Device, installNativeModules } from './native/modules';
import { Run } from './run';

/** A new phone with the general app on it, which knows the way to the local platform. */
export class Phone implements Device {
  readonly folder = mkdtempSync(path.join(tmpdir(), 'phone-'));
  readonly secrets: Device['secrets'] = new Map();
  readonly faults: unknown[] = [];
  readonly calendar: object[] = [];
  readonly contacts: Record<string, unknown>[] = [];
  readonly turns: number[] = [];
  isOnline = true;
  isCovered = true;
  private run?: Run;

  constructor() {
    becomePhoneEngine();
    const settings = JSON.stringify(general).replaceAll(':8080', `:${localPlatform.port}`);
    jest.doMock('build-settings', () => JSON.parse(settings));
    jest.spyOn(console, 'error').mockImplementation((...said) => this.faults.push(format(...said)));
  }

  /** Ends the app without a warning. What is required from here on is loaded anew. */
  async beginRun() {
    await this.run?.end();
    jest.resetModules();
    this.run = new Run();
    installNativeModules(this.run, this);
  }

  /** Presses the app's icon, after ending the app if it runs. */
  async start() {
    await this.beginRun();
    return new AppOnPhone(this);
  }

  /** Goes to the phone's home screen, and leaves the app the moment that it needs then. */
  async leaveApp() {
    const { AppState }: typeof import('react-native') = require('react-native');
    for (const [type, listener] of jest.mocked(AppState.addEventListener).mock.calls) {
      if (type === 'change') listener('background');
    }
    await this.run?.rests();
  }

  async discard() {
    await this.run?.end();
    rmSync(this.folder, { recursive: true });
  }
}
