import { setTimeout as wait } from 'node:timers/promises';
import type { Page } from 'playwright-core';

type Watched = { frames: { lost: number; isOver: boolean } };

/**
 * Milliseconds by which frames took longer than 1/60 s, summed up over all that goes on meanwhile, on
 * a processor that is so many times slower than this one.
 */
export async function lostInSlowFrames(
  page: Page,
  slowdown: number,
  whatGoesOn: () => Promise<void>,
) {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await page.evaluate(() => {
    const frames = { lost: 0, isOver: false };
    Object.assign(window, { frames });
    let last = performance.now();
    const look = (now: number) => {
      frames.lost += Math.max(0, now - last - 1000 / 60);
      last = now;
      if (!frames.isOver) requestAnimationFrame(look);
    };
    requestAnimationFrame(look);
  });
  await whatGoesOn();
  const lost = await page.evaluate(() => {
    const { frames } = window as unknown as Watched;
    frames.isOver = true;
    return frames.lost;
  });
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await devtools.detach();
  return lost;
}

/** Resolves once nothing has been scrolled for ten frames. */
const comesToRest = () =>
  new Promise<void>((resolve) => {
    let still = 0;
    const stir = () => {
      still = 0;
    };
    const look = () => {
      still += 1;
      if (still < 10) return requestAnimationFrame(look);
      removeEventListener('scroll', stir, true);
      resolve();
    };
    addEventListener('scroll', stir, true);
    requestAnimationFrame(look);
  });

const STEPS = 10;
/** Seconds. */
const STEP = 0.016;
const DISTANCE = 400;

/** A quick movement of the finger up the middle of the screen; down for a distance below 0. */
export async function flick(page: Page, distance = DISTANCE, steps = STEPS) {
  const devtools = await page.context().newCDPSession(page);
  const { width, height } = page.viewportSize() ?? { width: 0, height: 0 };
  const start = Date.now() / 1000;
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', step: number) => {
    const at = { x: width / 2, y: (height + distance) / 2 - (distance * step) / steps };
    const touchPoints = type === 'touchEnd' ? [] : [at];
    // Chromium takes the speed from these times, however busy the machine is.
    const timestamp = start + step * STEP;
    return devtools.send('Input.dispatchTouchEvent', { type, touchPoints, timestamp });
  };

  const touches = [touch('touchStart', 0)]; // a finger doesn't wait for the page
  for (let step = 1; step <= steps; step += 1) {
    await wait(1000 * (start + step * STEP) - Date.now());
    touches.push(touch('touchMove', step));
  }
  touches.push(touch('touchEnd', steps));
  await Promise.all(touches);
  await devtools.detach();
}

/** Flings what is in the middle of the screen, which moves by about 1,590 points until it rests. */
export async function fling(page: Page) {
  await flick(page);
  await page.evaluate(comesToRest);
}
