/*
 * Checks which character each glyph name draws, with a made-up entry added to the real glyph set.
 */
import { render } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { CustomIcon } from '@/components/pictures/CustomIcon';

// Jest hoists this above the imports, so `CustomIcon` builds its map from the extended set. The
// entry comes last, so its character wins should a name occur twice, and the spaces round its
// comma test the splitting.
jest.mock('@/assets/icons/appicons.json', () => {
  const set = jest.requireActual('@/assets/icons/appicons.json');
  const shared = { properties: { name: 'heart , like', code: 0xf000 } };
  return { ...set, icons: [...set.icons, shared] };
});

const draw = (name: string) => {
  const { getByText } = render(<CustomIcon name={name as GlyphName} size={24} color="#fff" />);
  // The pattern also matches an empty text, which is what an unknown name draws.
  return getByText(/^.?$/, { includeHiddenElements: true });
};

test.each([
  { name: 'agenda', draws: '\u{e928}' },
  { name: 'heart', draws: '\u{f000}' },
  { name: 'like', draws: '\u{f000}' },
  { name: 'no such glyph', draws: undefined },
])('$name', ({ name, draws }) => {
  expect(draw(name).props.children).toBe(draws);
});

test('a glyph is drawn in the icon font and says nothing to a screen reader', () => {
  const { queryByText } = render(<CustomIcon name="agenda" size={24} color="#fff" />);
  // Null here means hidden, not missing: `draw` includes hidden elements and finds the same glyph.
  expect(queryByText('\u{e928}')).toBeNull();
  expect(StyleSheet.flatten(draw('agenda').props.style)).toMatchObject({
    fontFamily: 'appicons',
    fontSize: 24,
    color: '#fff',
  });
});
