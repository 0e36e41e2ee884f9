import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { storeWith } from 'tests/storeWith';
import { FilterTags } from '@/components/tags/FilterTags';

const store = storeWith();
const wrapper = ({ children }: React.PropsWithChildren) => (
  <Provider store={store}>{children}</Provider>
);

const maps = { id: 1, name: 'Maps', count: 3 };
const trains = { id: 2, name: 'Trains', count: 0 };

test('a press tells whether the tag comes or goes, and leaves the choice to the owner', () => {
  const toggleFilterTag = jest.fn();
  const tags = { tags: [maps, trains], toggleFilterTag, currentFilter: [trains] };
  render(<FilterTags {...tags} />, { wrapper });
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
  press('Maps (3)');
  press('Trains');
  expect(toggleFilterTag.mock.calls).toEqual([
    [{ value: maps, isAdd: true }],
    [{ value: trains, isAdd: false }],
  ]);
  expect(screen.getByRole('button', { selected: true })).toHaveAccessibleName('Trains');

  screen.rerender(<FilterTags {...tags} filtersIds={[1]} />);
  expect(screen.getByRole('button', { selected: true })).toHaveAccessibleName('Maps (3)');
});

test.each([
  { height: 112, showMoreButton: true, folds: false },
  { height: 152, showMoreButton: true, folds: true },
  { height: 152, showMoreButton: false, folds: false },
])('tags of $height in height, with "View All" allowed: $showMoreButton', (row) => {
  const { height, showMoreButton, folds } = row;
  render(<FilterTags tags={[maps]} showMoreButton={showMoreButton} />, { wrapper });
  fireEvent(screen.getByTestId('tags'), 'layout', { nativeEvent: { layout: { height } } });
  expect(Boolean(screen.queryByText('View All'))).toBe(folds);
  if (!folds) return;
  fireEvent.press(screen.getByText('View All'));
  fireEvent.press(screen.getByText('View Less'));
  expect(screen.getByText('View All')).toBeTruthy();
});
