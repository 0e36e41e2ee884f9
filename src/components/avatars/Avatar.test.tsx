import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { storeWith } from 'tests/storeWith';
import { Avatar } from '@/components/avatars/Avatar';
import { PersonListItemVesk } from '@/components/avatars/PersonListItemVesk';
import { Picture } from '@/components/pictures/Picture';

const store = storeWith();
const wrapper = ({ children }: React.PropsWithChildren) => (
  <Provider store={store}>{children}</Provider>
);

test('a picture that fails gives way to the initials until its address changes', () => {
  const anna = (imageUrl: string) => (
    <Avatar imageUrl={imageUrl} firstName="anna" lastName="berg" />
  );
  render(anna('https://acme.com/1.jpg'), { wrapper });
  expect(screen.queryByText('AB')).toBeNull();

  fireEvent(screen.UNSAFE_getByType(Picture), 'error');
  expect(screen.getByText('AB')).toBeTruthy();
  screen.rerender(anna('https://acme.com/1.jpg'));
  expect(screen.getByText('AB')).toBeTruthy();

  screen.rerender(anna('https://acme.com/2.jpg'));
  expect(screen.UNSAFE_getByType(Picture).props.source).toBe('https://acme.com/2.jpg');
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
  for (const text of texts) expect(screen.getByText(text, { normalizer: String })).toBeTruthy();
  fireEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledWith(person);
});
