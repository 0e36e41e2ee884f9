import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { storeWith } from 'tests/storeWith';
import { MenuLinkItem } from '@/components/lists/MenuLinkItem';
import { BottomActionMenu } from '@/components/overlays/BottomActionMenu';
import { Layer } from '@/components/overlays/Layer';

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
  ['the back button', () => screen.UNSAFE_getByType(Layer).props.onBack()],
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
  act(() => jest.advanceTimersByTime(100));
  expect(screen.getByText('Close')).toBeTruthy();
  jest.useRealTimers();
});
