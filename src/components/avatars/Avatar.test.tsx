/*
 * Checks when an avatar shows initials or a photo, and how a list item words a person and reports
 * a press. The store is wrapped around the list item only; the avatar renders without one.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { storeWith } from 'tests/storeWith';
import { Avatar } from '@/components/avatars/Avatar';
import { PersonListItemVesk } from '@/components/avatars/PersonListItemVesk';

const store = storeWith();
const wrapper = ({ children }: React.PropsWithChildren) => (
  <Provider store={store}>{children}</Provider>
);

test('the initials show until a photo is there, and for good when it fails', () => {
  const anna = (imageUrl: string) => (
    <Avatar imageUrl={imageUrl} firstName="anna" lastName="berg" />
  );
  // Finds the picture by its first address, so it can be used only while that address is rendered.
  const tell = (event: string) =>
    fireEvent(screen.UNSAFE_getByProps({ source: 'https://acme.com/1.jpg' }), event);
  // Hidden elements are included because the avatar is meant to be silent for screen readers, and
  // a default query skips what is hidden from them.
  const initials = () => screen.queryByText('AB', { includeHiddenElements: true });
  render(anna('https://acme.com/1.jpg'));
  tell('error');
  expect(initials()).toBeTruthy();
  tell('load');
  expect(initials()).toBeNull();
  // A new address has to bring the initials back, although the picture before it had loaded.
  screen.rerender(anna('https://acme.com/2.jpg'));
  expect(initials()).toBeTruthy();
});

test.each([
  [
    { firstname: 'Anna', lastname: 'Berg', title: 'CTO', company: 'Acme' },
    ['Anna Berg', 'CTO @\u00A0Acme'],
  ],
  [{ prefix: 'Dr.', firstname: 'Anna', lastname: 'Berg', suffix: 'PhD' }, ['Dr. Anna Berg, PhD']],
  [{ lastname: 'Berg', title: null, company: 'Acme' }, ['Berg', 'Acme']],
])('%j is written %j', (person, texts) => {
  const onPress = jest.fn();
  render(<PersonListItemVesk person={person} onPress={onPress} />, { wrapper });
  // The default normalizer collapses whitespace, which would blur the non-breaking space after the
  // @ into an ordinary one. String leaves the text as it is.
  for (const text of texts) expect(screen.getByText(text, { normalizer: String })).toBeTruthy();
  fireEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledWith(person);
});
