/*
 * Checks that a set of colours that go together comes back untouched, and that one that doesn't is
 * mended. The mended colours are measured with the same contrast function that mends them, so a
 * change to its default limit moves both sides.
 */
import { readableOn } from '@/foundation/theme/colorTools';
import { readableColors } from '@/foundation/theme/readableColors';

const own = {
  mainColor: '#2c3271',
  mainTitleColor: '#25262d',
  mainTextColor: '#000000',
  buttonTextColor: '#ffffff',
  backgroundSkinColor: '#f4f4f4',
  backgroundCardsColor: '#ffffff',
};
/**
 * The cards stay white here, so they must give way to the page's colour.
 */
const nightly = { backgroundSkinColor: '#1b1035', mainTitleColor: '#ffffff' };

// #767676 is close to the edge: its contrast is about 4.5 on the white cards, but only 4.1 on the
// page.
test.each(['#000000', '#767676'])(
  '%s goes with the others, and stays as it is',
  (mainTextColor) => {
    const chosen = { ...own, mainTextColor };
    expect(readableColors(chosen)).toEqual(chosen);
  },
);

test.each([
  ['a pale main colour', { mainColor: '#fff3b0' }],
  ['a yellow one', { mainColor: '#ffd400' }],
  ['pale words', { mainTextColor: '#cccccc', mainTitleColor: '#eeeeee' }],
  ['white cards on a dark page', { ...nightly, mainTextColor: '#f1eaff' }],
  ['a dark page under dark words', { backgroundSkinColor: '#1b1035' }],
  ['a grey page', { backgroundSkinColor: '#808080', mainTextColor: '#8c8c8c' }],
])('with %s, all words can be read', (_, chosen) => {
  const { backgroundSkinColor, backgroundCardsColor, ...colors } = readableColors({
    ...own,
    ...chosen,
  });
  const drowned = [backgroundSkinColor, backgroundCardsColor].flatMap((under) => [
    readableOn(under, colors.mainTextColor, 'text'),
    readableOn(under, colors.mainTitleColor, 'title'),
    readableOn(colors.mainColor, colors.buttonTextColor, 'button'),
  ]);
  // A failed pair yields its label instead of a colour, so the diff names the words that drowned.
  expect(drowned).toEqual(drowned.map(() => expect.stringMatching('#')));
});
