import type { Browser } from 'playwright-core';
import { drawPicture } from '../../server/pictures/drawPicture';
import type { RunningPlatform } from '../../server/startPlatform';

const DRAWINGS = /\/pictures\/(?:people|sessions)\/[^"]+\.svg/g;
/** So many are photographed; the others look like one of them. */
const PHOTOS = 60;

/**
 * Puts photos in the place of the people's portraits and the sessions' pictures. The demo draws these,
 * and to a browser each drawing is a document, which takes it several times as long as what people
 * upload.
 */
export async function putPhotos(browser: Browser, { platform: { world } }: RunningPlatform) {
  const paths = [...new Set(JSON.stringify(world).match(DRAWINGS))];
  const page = await browser.newPage();
  for (const kind of ['people', 'sessions']) {
    const all = paths.filter((path) => path.includes(kind));
    const photos: Buffer[] = [];
    for (const path of all.slice(0, PHOTOS)) {
      await page.setContent(String(drawPicture(path)?.body));
      photos.push(await page.locator('svg').screenshot({ type: 'jpeg', quality: 80 }));
    }
    for (const [index, path] of all.entries()) {
      world.uploads[path] = { type: 'image/jpeg', body: photos[index % photos.length] };
    }
  }
  await page.close();
}
