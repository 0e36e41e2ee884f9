/*
 * Opens the app's `/components` pages and checks what can be measured there: that nothing drawn
 * sticks out sideways, that what can be pressed has a name, and how the search, the sheet and the
 * date field behave. `findFaults` runs inside the page and hands back plain strings. The loop
 * below gathers them over two widths for every family of components, once in each colour scheme,
 * and compares the whole list with an empty one at the end. A picture of the full height is taken
 * on the way if the environment asks for it.
 */
import assert from 'node:assert/strict';
import type { AppInBrowser } from '../helpers/appInBrowser';
import { PHONE } from '../helpers/browser';
import { journey } from '../helpers/journey';

/** What a person could see cut off or could press without knowing what it is. */
function findFaults() {
  const faults: string[] = [];
  const isClear = (color: string) => color === 'transparent' || /, 0\)$/.test(color);
  // Climbs from the element to the root, where the parent is null and the answer is no. Anything
  // inside a sideways scroller may lie beyond the edge, since it can be scrolled into view.
  const scrollsSideways = (element: Element | null): boolean =>
    !!element &&
    (element.matches('[data-strip]') || // once somebody touches it
      /auto|scroll/.test(getComputedStyle(element).overflowX) ||
      scrollsSideways(element.parentElement));
  // An `aria-label` wins over the text. Without one, spaces and characters of the private use area
  // are taken out, so a button that shows nothing but an icon glyph ends up with an empty name.
  const nameOf = (element: Element) =>
    element.getAttribute('aria-label') ||
    (element.textContent ?? '').replace(/[\s\uE000-\uF8FF]/g, ''); // glyphs say nothing

  for (const element of document.querySelectorAll('#root *')) {
    const box = element.getBoundingClientRect();
    const style = getComputedStyle(element);
    const isSeen = box.width > 0 && box.height > 0 && style.visibility !== 'hidden';
    if (!isSeen || element.closest('[aria-hidden=true]')) continue;

    const tag = element.tagName.toLowerCase();
    const what = `${tag} "${nameOf(element).slice(0, 40)}"`;
    // Counts just the element's own text nodes. With `textContent`, a wide wrapper would be blamed
    // for the text of its children.
    const hasText = [...element.childNodes].some((node) => node.nodeType === Node.TEXT_NODE);
    const isDrawn = hasText || !isClear(style.backgroundColor) || tag === 'img';
    // One pixel of tolerance for rounding: on a screen 390 wide, a right edge at 391 passes and
    // one at 391.5 does not.
    const isOut = box.left < -1 || box.right > innerWidth + 1;
    if (isDrawn && isOut && !scrollsSideways(element)) {
      faults.push(`${what} reaches from ${box.left} to ${box.right}`);
    }
    const canBePressed = element.matches(
      '[role=button], [role=link], [tabindex="0"], input, select',
    );
    if (canBePressed && !nameOf(element)) faults.push(`${what} has no name`);
  }
  return faults;
}

/** How high the screen would have to be to show all that the page scrolls through. */
const wholeHeight = () =>
  Math.max(
    ...[...document.querySelectorAll('#root *')].map(
      (element) => element.getBoundingClientRect().top + element.scrollHeight,
    ),
  );

async function pictureOfAll(app: AppInBrowser, name: string) {
  if (!process.env.JOURNEY_PICTURES) return;
  const size = app.page.viewportSize() ?? PHONE.viewport;
  // Content that ends at 1200.4 gives a height of 1201, and anything above 5000 is cut there.
  const height = Math.min(Math.ceil(await app.page.evaluate(wholeHeight)), 5000);
  await app.page.setViewportSize({ ...size, height });
  await app.picture(name);
  // The next component has to be measured at the phone's own height again.
  await app.page.setViewportSize(size);
}

for (const colorScheme of ['light', 'dark'] as const) {
  journey(
    `all components fit a phone and have names, ${colorScheme}`,
    async ({ app }) => {
      const { page } = app;
      const faults: string[] = [];
      for (const width of [390, 320]) {
        await page.setViewportSize({ width, height: 844 });
        await page.goto(`${app.address}/components`);
        await app.sees('Buttons');
        // The names are read as texts before the loop, because each press leaves the list they
        // stand in.
        const families = await page.getByRole('button').allInnerTexts();
        for (const name of families.filter((text) => !/^(Dark|Light)$/.test(text))) {
          await app.press(name);
          await page.getByRole('heading', { name, exact: true }).first().waitFor();
          const found = await page.evaluate(findFaults);
          faults.push(...found.map((fault) => `${name} at ${width}: ${fault}`));

          await pictureOfAll(app, `components-${name}-${width}-${colorScheme}`);
          await app.press('Back');
        }
      }
      // Compared after both widths, so that one run names every fault found and not just the
      // first.
      assert.deepEqual(faults, []);
    },
    { colorScheme },
  );
}

journey('a search takes the place of the header and gives it back', async ({ app }) => {
  const { page } = app;
  const header = page.getByRole('button', { name: 'Back' });
  const term = page.getByRole('searchbox').first();
  await page.goto(`${app.address}/components/Search`);
  await app.press('Search');
  await header.waitFor({ state: 'detached' });
  await term.fill('maps');
  await app.press('Clear');
  // Typing goes to whatever has the focus, so the text lands in the field only if Clear did not
  // take the focus away.
  await page.keyboard.type('trains'); // the field has kept the focus
  assert.equal(await term.inputValue(), 'trains');
  await app.press('Cancel');
  await header.waitFor();
});

journey('a sheet that is dragged down far enough closes, and Escape closes it', async ({ app }) => {
  const { page } = app;
  const sheet = page.getByRole('dialog');
  async function drag(distance: number) {
    const { x, y } = (await page.getByRole('button', { name: 'Take Photo' }).boundingBox()) ?? {};
    assert.ok(x !== undefined && y !== undefined);
    // Grabs the sheet 8 pixels above its first button, so that the drag does not start on the
    // button. The place is measured anew for each drag.
    const handle = y - 8;
    await page.mouse.move(195, handle);
    await page.mouse.down();
    await page.mouse.move(195, handle + distance, { steps: 5 });
    await page.mouse.up();
  }
  await page.goto(`${app.address}/components/Overlays`);
  await app.press('Action sheet');
  // Lets the sheet come to rest: `drag` reads its position once and would miss one that is still
  // moving.
  await page.waitForTimeout(400);
  await drag(100);
  await page.waitForTimeout(400);
  await sheet.waitFor();
  await drag(110); // an eighth of the screen is 105
  await sheet.waitFor({ state: 'detached' });
  await app.press('Action sheet');
  await sheet.waitFor();
  await page.keyboard.press('Escape');
  await sheet.waitFor({ state: 'detached' });
});

journey('a date field that is empty takes today', async ({ app }) => {
  const { page } = app;
  await page.goto(`${app.address}/components/Form`);
  // The Swedish format has the order year, month, day that a date field's value needs. It is
  // worked out in the page, so the browser's time zone decides which day it is.
  const today = await page.evaluate(() => new Date().toLocaleDateString('sv')); // 2026-03-07
  await page.getByLabel('Arrival').first().fill(today);
  const [year, month, day] = today.split('-');
  await app.sees(`${month}/${day}/${year}`);
});
