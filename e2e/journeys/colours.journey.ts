/*
 * Checks the background behind a known text after group 7 was given colours of its own, in the
 * organiser's build and in the general app. The browser's colour scheme decides which of the two
 * expected values applies, unless the group has its dark mode switched off.
 */
import { journey } from '../helpers/journey';

const colours = {
  backgroundSkinColor: '#fff0e0',
  backgroundCardsColor: '#fff0e0',
  backgroundSkinColorDarkmode: '#101820',
  backgroundCardsColorDarkmode: '#101820',
};
/**
 * The same colours as above in the browser's notation: ff, f0, e0 is 255, 240, 224 and 10, 18, 20
 * is 16, 24, 32. Both places have to change together.
 */
const [light, dark] = ['rgb(255, 240, 224)', 'rgb(16, 24, 32)'];
const LOGIN = 'By continuing, you agree to our';

journey(
  'an organiser’s app wears the colours of its group, by day and by night',
  async ({ app, platform }) => {
    await platform.ask('PATCH', 'groups/7', colours);
    await app.open();
    await app.seesBehind(LOGIN, light);
    // The page stays open, so the app must follow the change without a reload.
    await app.page.emulateMedia({ colorScheme: 'dark' });
    await app.seesBehind(LOGIN, dark);
    await app.picture('login-dark');
    await app.page.emulateMedia({ colorScheme: 'light' });
    await app.seesBehind(LOGIN, light);
  },
  { build: 'qrd-events' },
);

journey(
  'a group without a dark mode stays light at night',
  async ({ app, platform }) => {
    // The dark colours are still sent, so only the switch can keep the page light.
    await platform.ask('PATCH', 'groups/7', { ...colours, darkmodeEnabled: false });
    await app.open();
    await app.seesBehind(LOGIN, light);
    await app.picture('login-light-at-night');
  },
  { build: 'qrd-events', colorScheme: 'dark' },
);

journey('the general app takes on the colours of a group whose link it follows', async (world) => {
  const { app, platform } = world;
  const { event } = await app.followEvent();
  await platform.ask('PATCH', 'groups/7', colours);
  await app.open('?type=goToEvent&eventId=77&eventGroupId=7');
  await app.seesBehind(event.name, light);
  await app.page.emulateMedia({ colorScheme: 'dark' });
  await app.seesBehind(event.name, dark);
  await app.picture('event-dark');
});
