/** Renders the app's pictures from their drawings: run it after changing one, and commit both. */
import { execFileSync } from 'node:child_process';
import path from 'node:path';
import { findBrowser, root } from './steps.mjs';

const images = path.join(root, 'src/assets/images');
const browser = findBrowser();

/** Width and height in points, and the densities that phones ask for. */
const pictures = {
  // Of the general app, and of an organiser's own.
  ...Object.fromEntries(
    ['', 'qrd-events/'].flatMap((folder) => [
      [`${folder}icon`, { size: [1024, 1024] }],
      [`${folder}adaptive-icon`, { size: [1024, 1024] }],
      [`${folder}splash-icon`, { size: [1024, 1024] }],
      [`${folder}notification-icon`, { size: [96, 96] }],
      [`${folder}favicon`, { size: [48, 48] }],
    ]),
  ),
  error: { size: [256, 192], densities: [1, 2, 3] },
  Search: { size: [105, 105], densities: [1, 2, 3] },
  'event/HomeScreenCoverVesk': { size: [1100, 700] },
  'event/meditate': { size: [256, 192], densities: [1, 2, 3] },
  ...Object.fromEntries(
    ['AudioFile', 'VideoFile', 'ImageFile', 'DocFile'].map((file) => [
      `event/${file}`,
      { size: [160, 160], densities: [1, 2, 3] },
    ]),
  ),
  ...Object.fromEntries(
    ['attendee1', 'attendee2', 'attendee3', 'male_a'].map((face) => [
      `community/${face}`,
      { size: [132, 132] },
    ]),
  ),
};

for (const [name, { size, densities = [1] }] of Object.entries(pictures)) {
  for (const density of densities) {
    const file = density === 1 ? `${name}.png` : `${name}@${density}x.png`;
    execFileSync(browser, [
      '--headless',
      '--no-sandbox',
      '--disable-gpu',
      '--hide-scrollbars',
      '--default-background-color=00000000',
      `--force-device-scale-factor=${density}`,
      `--window-size=${size}`,
      `--screenshot=${path.join(images, file)}`,
      `file://${path.join(images, 'source', `${name}.svg`)}`,
    ]);
  }
}
