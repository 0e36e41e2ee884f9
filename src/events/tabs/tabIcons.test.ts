/*
 * Checks the outlined and filled icon names, among them agenda's single name and the fallback for
 * an unknown type.
 */
import { getTabIconName } from '@/events/tabs/tabIcons';

test.each([
  ['home', 'home-2-line-vesk', 'home-2-fill-vesk'],
  ['agenda', 'agenda', 'agenda'],
  ['custom', 'global-line-vesk', 'global-fill-vesk'],
  ['a type of tomorrow', 'global-line-vesk', 'global-fill-vesk'],
])('the tab "%s"', (type, line, fill) => {
  expect([getTabIconName(type), getTabIconName(type, true)]).toEqual([line, fill]);
});
