import '../endIdleWorker';
import { TestEnvironment } from 'jest-environment-node';
import { type RunningPlatform, startPlatform } from '../../server/startPlatform';

declare global {
  var localPlatform: RunningPlatform;
}

/** Runs the local platform outside the phone's world, where it has all of Node. */
export default class PhoneEnvironment extends TestEnvironment {
  customExportConditions = ['require', 'react-native'];
  private running?: RunningPlatform;

  async setup() {
    await super.setup();
    this.running = await startPlatform();
    this.global.localPlatform = this.running;
  }

  async teardown() {
    await this.running?.close();
    await super.teardown();
  }
}
