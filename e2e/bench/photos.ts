import type { Browser } from 'playwright-core';
import { drawPicture } from '../../server/pictures/drawPicture';
import type { RunningPlatform } from '../../server/startPlatform';

const PORTRAITS = /\/pictures\/people\/[^"]+\.svg/g;
const PHOTOS = 60;

/**
 * Puts photos in the place of the members' portraits. The demo draws these, and to a browser each
 * drawing is a document, which takes it several times as long as what people upload.
 */
export async function putPhotos(browser: Browser, { platform: { world } }: RunningPlatform) {
  const page = await browser.newPage({ viewport: { width: 400, height: 400 } });
  const paths = new Set(JSON.stringify(world.people).match(PORTRAITS));
  const photos: Buffer[] = [];
  for (const path of [...paths].slice(0, PHOTOS)) {
    await page.setContent(`<body style="margin: 0">${drawPicture(path)?.body}`);
    photos.push(await page.screenshot({ type: 'jpeg', quality: 80 }));
  }
  await page.close();
  for (const [index, path] of [...paths].entries()) {
    world.uploads[path] = { type: 'image/jpeg', body: photos[index % photos.length] };
  }
}
