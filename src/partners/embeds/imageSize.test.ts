import { resizeImageSize } from '@/partners/embeds/imageSize';

test.each([
  { picture: [10, 10], becomes: [48, 48], why: 'square, so as high as the box' },
  { picture: [360, 60], becomes: [180, 30], why: 'too wide' },
  { picture: [360, 180], becomes: [96, 48], why: 'too wide, and then too high' },
  { picture: [50, 100], becomes: [24, 48], why: 'too high' },
  { picture: [100, 80], becomes: [100, 80], why: 'wide, but no wider than the box' },
])('$picture in a box of 180 by 48: $why', ({ picture: [width, height], becomes }) => {
  const fitted = resizeImageSize({ maxWidth: 180, maxHeight: 48, width, height });
  expect([fitted.width, fitted.height]).toEqual(becomes);
});
