/*
 * Checks which words the update page shows and that a press leaves it open. A title from the
 * server does not stop the text from falling back to the app's own, and the words are looked up
 * after the press, as only the caller can close the page.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { storeWith } from 'tests/storeWith';
import { ForceUpdateModal } from '@/app/overlays/ForceUpdateModal';

test.each([
  { texts: undefined, says: 'A NEW VERSION OF THE APP IS AVAILABLE' },
  { texts: { title: '', text: '' }, says: 'A NEW VERSION OF THE APP IS AVAILABLE' },
  { texts: { title: 'Time to update', text: '' }, says: 'Time to update' },
])('$texts: says "$says" and stays after the press', ({ texts, says }) => {
  const onAccept = jest.fn();
  render(
    <Provider store={storeWith()}>
      <ForceUpdateModal showForceUpdate texts={texts} onAccept={onAccept} />
    </Provider>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Update' }));
  expect(onAccept).toHaveBeenCalled();
  expect(screen.getByText(says)).toBeTruthy();
  expect(screen.getByText(/all the latest features/)).toBeTruthy();
});
