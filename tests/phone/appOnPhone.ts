import type { Device } from './native/modules';

type Text = string | RegExp;

/** Counted, not timed, so that a busy machine gets as many as an idle one. */
const LOOKS = 600;

/** Does what the native shell does: runs the entry, and takes the component that it registers. */
function launch() {
  const { AppRegistry, Linking }: typeof import('react-native') = require('react-native');
  jest.mocked(Linking.getInitialURL).mockResolvedValue(null);
  const register = jest.spyOn(AppRegistry, 'registerComponent');
  require('@/app/index');
  const [, getRoot] = register.mock.calls.find(([name]) => name === 'tarvolo_rn') ?? [];
  if (!getRoot) throw new Error('The app has registered no root component.');
  return getRoot();
}

/** The app as a person meets it: by what can be read and pressed. */
export class AppOnPhone {
  private readonly testing: typeof import('@testing-library/react-native/pure') = require('@testing-library/react-native/pure');
  private readonly screen;

  constructor(private readonly phone: Device) {
    // The app changes its screens when it likes, not only when a test acts.
    Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
    this.screen = this.testing.render(require('react').createElement(launch()));
  }

  async sees(text: Text) {
    await this.find(text, () => this.screen.queryAllByText(text));
  }

  async seesHeading(name: Text) {
    await this.find(name, () => this.screen.queryAllByRole('heading', { name }));
  }

  async type(placeholder: Text, text: string) {
    const field = await this.find(placeholder, () =>
      this.screen.queryAllByPlaceholderText(placeholder),
    );
    this.testing.fireEvent.changeText(field, text);
  }

  async press(name: Text, role: 'button' | 'tab' = 'button') {
    const look = () => this.screen.queryAllByRole(role, { name, disabled: false });
    this.testing.fireEvent.press(await this.find(name, look));
  }

  /** Presses an entry of a list, where its name stands beside other texts. Of several, the first. */
  async choose(name: string, { after = 0 } = {}) {
    const look = () => this.screen.queryAllByText(name).slice(after);
    this.testing.fireEvent.press(await this.find(name, look));
  }

  private async find<Found>(what: Text, look: () => Found[]) {
    for (let looks = 0; looks < LOOKS; looks++) {
      const [found] = this.phone.isCovered ? [] : look();
      if (found) return found;
      await new Promise((resolve) => setTimeout(resolve, 50));
    }
    throw new Error(`"${what}" did not come. The screen says: ${this.texts().join(' | ')}`);
  }

  private texts() {
    const texts = this.screen.queryAllByText(/\w/);
    return texts.flatMap(({ children }) => children.filter((child) => typeof child === 'string'));
  }
}
