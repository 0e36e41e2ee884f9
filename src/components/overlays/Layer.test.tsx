import { act, render, screen } from '@testing-library/react-native';
import { Layer } from '@/components/overlays/Layer';
import { type Importance, whenUncovered } from '@/components/overlays/layers';
import { Text } from '@/components/text/Text';
import { openSystemView } from '@/platform/systemView';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** One goes and another comes. */
const rest = () => act(() => jest.advanceTimersByTime(800));
const app = (...open: Importance[]) => (
  <>
    {(['splash', 'dialog', 'loader', 'update'] as const).map((name) => (
      <Layer key={name} importance={name} isShown={open.includes(name)}>
        <Text>{name}</Text>
      </Layer>
    ))}
  </>
);
const shown = () => screen.queryAllByText(/./).map(({ props }) => props.children);

test('one thing lies over the app at a time, the most important first, each after the last has gone', () => {
  render(app('splash'));
  rest();
  expect(shown()).toEqual(['splash']);
  screen.rerender(app('splash', 'dialog', 'update'));
  expect(shown()).toEqual([]);
  rest();
  expect(shown()).toEqual(['update']);
  screen.rerender(app('dialog', 'loader', 'update'));
  rest();
  expect(shown()).toEqual(['update']);
  screen.rerender(app('dialog', 'loader'));
  rest();
  expect(shown()).toEqual(['loader']);
  screen.rerender(app('dialog'));
  rest();
  expect(shown()).toEqual(['dialog']);
});

test('what closes before it has come goes once it has', () => {
  render(app('splash'));
  screen.rerender(app('dialog'));
  expect(shown()).toEqual(['splash']);
  rest();
  expect(shown()).toEqual(['dialog']);
});

test('a dialog waits for the one that somebody reads, and lies over the one that opened it', () => {
  const dialogs = (isFirstOpen: boolean) => (
    <>
      <Layer isShown={isFirstOpen}>
        <Text>first</Text>
        <Layer>
          <Text>from within</Text>
        </Layer>
      </Layer>
      <Layer>
        <Text>second</Text>
      </Layer>
    </>
  );
  render(dialogs(true));
  rest();
  expect(shown()).toEqual(['first', 'from within']);
  screen.rerender(dialogs(false));
  rest();
  expect(shown()).toEqual(['second']);
});

test("nothing comes or goes while the phone's own camera lies over it", async () => {
  render(app('dialog'));
  rest();
  let leave = () => {};
  openSystemView(() => new Promise<void>((resolve) => (leave = resolve)));
  screen.rerender(app('loader'));
  rest();
  expect(shown()).toEqual(['dialog']);
  await act(async () => leave());
  await act(() => jest.advanceTimersByTimeAsync(1600));
  expect(shown()).toEqual(['loader']);
});

test("a file opens once the event's picture has gone", async () => {
  render(app('splash'));
  const open = jest.fn();
  whenUncovered().then(open);
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(open).not.toHaveBeenCalled();
  screen.rerender(app());
  await act(() => jest.advanceTimersByTimeAsync(800));
  expect(open).toHaveBeenCalled();
});
