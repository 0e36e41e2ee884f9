/*
 * Drives popups from the store to the screen: a test dispatches `openPopup`, looks at what
 * `PopupHost` draws, and presses it. The callbacks write words into the shared list `heard`, which
 * tells what was called and in what order. That list outlives a test, so it is emptied before each
 * one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { storeWith } from 'tests/storeWith';
import { PopupHost } from '@/components/overlays/PopupHost';
import { closePopup, openPopup } from '@/foundation/popup/actions';
import { isStayConnectedVisibleSelector } from '@/foundation/popup/selectors';
import type { PopupDescription } from '@/foundation/popup/types';
import { SHOW_STAY_CONNECTED } from '@/foundation/store/actionTypes';

/**
 * The host is mounted while nothing is open, so the popup has to arrive through an update of the
 * store.
 */
function open(description: PopupDescription) {
  const store = storeWith();
  render(
    <Provider store={store}>
      <PopupHost />
    </Provider>,
  );
  // `act` lets React finish drawing before the test looks. `void` drops what `dispatch` returns,
  // so `act` has nothing to wait for.
  act(() => void store.dispatch(openPopup(description)));
  return store;
}

/**
 * The backdrop is hidden from screen readers, hence the option to include hidden elements.
 */
const pressBackdrop = () =>
  fireEvent.press(screen.getByTestId('popup-backdrop', { includeHiddenElements: true }));

const heard: string[] = [];
const say = (word: string) => () => void heard.push(word);
const onAccept = say('accept');
const onDecline = say('decline');
const onPressOut = say('out');
// Emptied in place, because the callbacks push to this very array.
beforeEach(() => heard.splice(0));

// A row holds the name, the description, the button labels in drawing order, and what a press on
// the backdrop calls. Left out and `null` differ: a prompt without `onDecline` still shows Cancel,
// one with `null` doesn't.
test.each<[string, PopupDescription, string[], string[]]>([
  ['an alert that says nothing of buttons', {}, ['Ok'], []],
  ['an alert that can be declined', { onDecline }, ['Ok'], ['decline']],
  ['an alert without buttons', { onAccept: null, onDecline: null }, [], []],
  ['a prompt that says nothing of buttons', { type: 'prompt' }, ['Ok', 'Cancel'], []],
  ['a prompt that must be accepted', { type: 'prompt', onDecline: null }, ['Ok'], []],
  [
    'a prompt with everything',
    {
      type: 'prompt',
      acceptBtnTxt: 'Yes',
      cancelBtnTxt: 'No',
      linkText: 'Help',
      withClose: true,
      ...{ onAccept, onDecline, onPressOut },
    },
    ['Yes', 'No', 'Help', 'Close'],
    ['out'],
  ],
])('%s', (_, description, buttons, onBackdrop) => {
  open({ title: 'Title', ...description });
  expect(screen.queryAllByRole('button').map((button) => button.props.accessibilityLabel)).toEqual(
    buttons,
  );
  pressBackdrop();
  // Where both are given, `onPressOut` goes before `onDecline`, so the last row hears just 'out'.
  expect(heard).toEqual(onBackdrop);
});

test('buttons call back and leave the popup to the caller', () => {
  const store = open({ type: 'prompt', title: 'Leave?', withClose: true, onAccept, onDecline });
  for (const name of ['Ok', 'Cancel', 'Close'])
    fireEvent.press(screen.getByRole('button', { name }));
  // Close has no `onPressOut` here and falls back on `onDecline`, hence the second 'decline'.
  expect(heard).toEqual(['accept', 'decline', 'decline']);
  expect(screen.getByText('Leave?')).toBeTruthy();
  act(() => void store.dispatch(closePopup()));
  expect(screen.queryByText('Leave?')).toBeNull();
});

test('the next popup keeps nothing of the last, and closing it withdraws the push prompt', async () => {
  const store = open({ type: 'prompt', title: 'First', message: 'Text', onDecline });
  act(() => void store.dispatch({ type: SHOW_STAY_CONNECTED }));
  act(() => void store.dispatch(openPopup({ title: 'Second' })));
  expect(screen.queryByText('Text')).toBeNull();
  // This query keeps looking for a while, so the second popup need not be there right after the
  // dispatch.
  await screen.findByText('Second');
  // The second description names no type and is therefore an alert. A Cancel button would mean
  // that the first one's 'prompt' had been kept.
  expect(screen.queryByText('Cancel')).toBeNull();
  pressBackdrop();
  expect(heard).toEqual([]);
  // Replacing a popup leaves this flag up; it falls with `closePopup`.
  expect(isStayConnectedVisibleSelector(store.getState())).toBe(true);
  act(() => void store.dispatch(closePopup()));
  expect(isStayConnectedVisibleSelector(store.getState())).toBe(false);
});
