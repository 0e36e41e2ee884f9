import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Modal } from 'react-native';
import { Provider } from 'react-redux';
import { storeWith } from 'tests/storeWith';
import { MenuLinkItem } from '@/components/lists/MenuLinkItem';
import { BottomActionMenu } from '@/components/overlays/BottomActionMenu';

const onDecline = jest.fn();
let setVisible: (isVisible: boolean) => void;

function Owner() {
  const [visible, set] = useState(true);
  setVisible = set;
  return (
    <BottomActionMenu
      visible={visible}
      onDecline={() => {
        set(false);
        onDecline();
      }}
      component={({ animateHide }) => <MenuLinkItem label="Close" onPress={animateHide} />}
    />
  );
}

test.each([
  [
    'a press beside it',
    () => fireEvent.press(screen.getByTestId('sheet-backdrop', { includeHiddenElements: true })),
  ],
  ['the back button', () => screen.UNSAFE_getByType(Modal).props.onRequestClose()],
  ['its content', () => fireEvent.press(screen.getByText('Close'))],
  ['its owner', () => setVisible(false)],
])('%s closes the sheet, which tells so once and can open again', (_, close) => {
  jest.useFakeTimers();
  onDecline.mockClear();
  render(
    <Provider store={storeWith()}>
      <Owner />
    </Provider>,
  );
  act(() => jest.advanceTimersByTime(300));
  act(() => void close());
  act(() => jest.advanceTimersByTime(300));
  expect(onDecline).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Close')).toBeNull();

  act(() => setVisible(true));
  expect(screen.getByText('Close')).toBeTruthy();
  jest.useRealTimers();
});
