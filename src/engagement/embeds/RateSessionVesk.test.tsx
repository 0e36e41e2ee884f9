/*
 * Checks which changes the rating popup reports through rateSession. It is rendered open, with
 * fixed props and a mock in the page's place, so a press doesn't change the rating on the screen;
 * what counts is the calls that the mock receives.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { storeWith } from 'tests/storeWith';
import { RateSessionVesk } from '@/engagement/embeds/RateSessionVesk';

const rateSession = jest.fn();
// One mock serves all tests here, and calls left from an earlier one would break the exact
// comparisons.
beforeEach(() => rateSession.mockClear());

function open(ratingIndex: number, ratingText = '', isDisabled = false) {
  render(
    <Provider store={storeWith()}>
      <RateSessionVesk
        {...{ ratingIndex, ratingText, rateSession, isDisabled }}
        openRatePopup={() => {}}
        isRating
      />
    </Provider>,
  );
}
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const feedback = () => screen.getByLabelText('Leave further feedback...');

// Pressing the number of stars that is already set clears it: 3 after 3 makes 0, while 5 or 1
// replaces it.
test.each([
  { rated: 3, press: '5 stars', becomes: 5 },
  { rated: 3, press: '1 star', becomes: 1 },
  { rated: 3, press: '3 stars', becomes: 0 },
])('a press on $press, after $rated, makes $becomes and leaves the text', (row) => {
  open(row.rated, 'Good');
  press(row.press);
  expect(rateSession.mock.calls).toEqual([[{ ratingIndex: row.becomes, ratingText: 'Good' }]]);
});

// Stars or words alone are enough, and isDisabled outweighs both. The call carries only save,
// since the page already holds the rating.
test.each([
  { stars: 0, text: '', isDisabled: false, canSend: false },
  { stars: 0, text: 'Good', isDisabled: false, canSend: true },
  { stars: 2, text: '', isDisabled: false, canSend: true },
  { stars: 2, text: 'Good', isDisabled: true, canSend: false },
])('$stars stars and "$text" can be sent: $canSend', ({ stars, text, isDisabled, canSend }) => {
  open(stars, text, isDisabled);
  press('SEND');
  expect(rateSession.mock.calls).toEqual(canSend ? [[{ save: true }]] : []);
});

test('before the start nothing can be changed, and there are two ways out', () => {
  open(0, '', true);
  expect(screen.getByText(/only available once session starts/)).toBeTruthy();
  expect(feedback().props.editable).toBe(false);
  press('4 stars');
  expect(rateSession).not.toHaveBeenCalled();
  press('Cancel');
  // Searched among hidden elements too. A press on it sends the same cancel as the button.
  fireEvent.press(screen.getByTestId('popup-backdrop', { includeHiddenElements: true }));
  expect(rateSession.mock.calls).toEqual([[{ cancel: true }], [{ cancel: true }]]);
});

// The change carries both fields, so typing doesn't lose the 4 stars.
test('words are passed on with the stars that are there', () => {
  open(4);
  fireEvent.changeText(feedback(), 'Good');
  expect(rateSession).toHaveBeenCalledWith({ ratingIndex: 4, ratingText: 'Good' });
});
