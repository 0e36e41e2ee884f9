/*
 * Takes one person through interest matching for an event, from the first question to the filters
 * of the result list. The platform is set up first and told to refuse one save, so that the same
 * choice can be sent again. The later steps change the filters of that list and finally open the
 * app anew, so each step needs the state left by the one before.
 */
import assert from 'node:assert/strict';
import { journey } from '../helpers/journey';

const EVENT = 77;
const ANNA = 'anna@example.com';
const OWN_PROFILE = `/api/v2/people/events/${EVENT}/profiles/me`;

journey('a first visit asks for interests, once, and finds people by them', async (world) => {
  const { app, platform } = world;
  const button = (name: string | RegExp) => app.page.getByRole('button', { name, exact: true });
  await platform.ask('PATCH', 'flags', { eventId: EVENT, 'mobile-matchmaking': true });
  await platform.ask('PATCH', `community/${EVENT}`, { person: ANNA, joined: false });
  await app.followEvent(ANNA);
  await app.open();
  await app.press('People', 'tab');
  await app.press('Start networking');
  await app.sees('Discover Your Best Matches');

  // A refusal costs nothing of what was chosen.
  await platform.ask('POST', 'rules', { method: 'PUT', path: OWN_PROFILE, status: 500 });
  await app.press('Bees');
  await app.press('Next');
  await app.sees('Oh snap. Something went wrong, just try again');
  await platform.ask('DELETE', 'rules');
  await button('Bees').and(app.page.locator('[aria-pressed=true]')).waitFor();
  await app.press('Next');
  await app.sees(/\d mutual interest/);
  await app.picture('matchmaking');

  // Going back takes along what still waits to be applied.
  await app.press('Filters');
  await app.press('Water');
  await app.press('Back');
  // Absence can be checked too early: a count of zero would pass before a late button is drawn.
  // The pause gives Water time to show up.
  await app.page.waitForTimeout(500);
  assert.equal(await button('Water').count(), 0);

  await app.press('Filters');
  await app.press('Bees');
  // The number must start with 1 to 9, so "Show results (0)" would not be pressed.
  await button(/^Show results \([1-9]\d*\)$/).click();
  await app.sees(/\d mutual interest/);
  await button('Bees').waitFor();

  await app.open();
  await button('Bees').click();
  await button('Bees').waitFor({ state: 'detached' });
  await app.sees(/\d mutual interest/);
});
