import type { Page } from 'playwright-core';

/** A picture of the screen, and when it was taken, in seconds. */
type Shot = { picture: string; at: number };

/** Runs in an empty page: the share of its time in which all of the list was blank. */
async function judge(film: Shot[]) {
  // Between the header and the tabs, and within the list's margins.
  const [left, top, width, height] = [40, 160, 300, 560];
  const canvas = new OffscreenCanvas(width, height).getContext('2d', { willReadFrequently: true });

  /** Whether it hardly differs from one plain colour. */
  function isBlank(picture: ImageBitmap) {
    canvas?.drawImage(picture, -left, -top);
    const { data = [] } = canvas?.getImageData(0, 0, width, height) ?? {};
    const light = Array.from({ length: data.length / 16 }, (_, at) => data[at * 16 + 1] / 255);
    const mean = light.reduce((sum, one) => sum + one, 0) / light.length;
    const variance = light.reduce((sum, one) => sum + (one - mean) ** 2, 0) / light.length;
    return Math.sqrt(variance) < 0.02;
  }

  let blank = 0;
  for (const [index, { picture, at }] of film.slice(0, -1).entries()) {
    const file = await fetch(`data:image/jpeg;base64,${picture}`);
    const drawn = await createImageBitmap(await file.blob());
    if (isBlank(drawn)) blank += film[index + 1].at - at;
  }
  return blank / (film[film.length - 1].at - film[0].at);
}

/** Films a long list while something goes on, and tells for how much of the time it was blank. */
export async function shareBlank(page: Page, whatGoesOn: () => Promise<void>) {
  const devtools = await page.context().newCDPSession(page);
  const film: Shot[] = [];
  devtools.on('Page.screencastFrame', ({ data, sessionId, metadata }) => {
    film.push({ picture: data, at: metadata.timestamp ?? 0 });
    devtools.send('Page.screencastFrameAck', { sessionId }).catch(() => {}); // it may be over
  });
  await devtools.send('Page.startScreencast', { format: 'jpeg', quality: 50 });
  await whatGoesOn();
  await devtools.detach();
  const judges = await page.context().newPage();
  const share = await judges.evaluate(
    judge,
    film.sort((one, other) => one.at - other.at),
  );
  await judges.close();
  return share;
}
