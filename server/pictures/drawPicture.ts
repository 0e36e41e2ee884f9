import { readFileSync } from 'node:fs';
import path from 'node:path';
import { dice } from '../world/tools/dice';
import { drawBanner, drawLoginPage, groupArt } from './art/groups';
import { drawPattern } from './art/patterns';
import { drawStreets } from './art/streets';
import { drawEventPicture } from './event';
import { drawLogo } from './logo';
import { drawPaper } from './paper';
import { drawPortrait } from './portrait/portrait';
import { type Picture, svg } from './svg';

/** Of a talk, as somebody handed it in. */
const drawing = readFileSync(path.join(__dirname, 'drawing.png'));

/** Each address and the hand that draws it. The same address always gives the same picture. */
const albums: [RegExp, (...parts: string[]) => Picture | undefined][] = [
  [/^people\/(\d+)(?:-(\w+))?\.svg$/, drawPortrait],
  [/^events\/(\d+)\/(\w+)\.svg$/, drawEventPicture],
  [/^groups\/(\d+)\/(\w+)\.svg$/, drawGroupPicture],
  [/^sessions\/(\d+)\.svg$/, (id) => svg(1200, 600, drawPattern(1200, 600, dice(`session ${id}`)))],
  [/^drawing\.png$/, () => ({ type: 'image/png', body: drawing })],
  [/^partners\/(.+)\.svg$/, drawLogo],
  [/^papers\/(.+)\.pdf$/, drawPaper],
  [/^maps\/([-\d.]+,[-\d.]+?)(-dark)?\.svg$/, drawMap],
];

/** The picture at an address of the platform such as `/pictures/people/1001-w1.svg`. */
export function drawPicture(path: string): Picture | undefined {
  const name = readable(path).replace(/^\/pictures\//, '');
  for (const [address, draw] of albums) {
    const match = name.match(address);
    if (match) return draw(...match.slice(1));
  }
  return undefined;
}

function drawGroupPicture(id: string, name: string): Picture | undefined {
  const art = groupArt(id);
  switch (name) {
    case 'icon':
      return svg(400, 400, art.sign());
    case 'login':
      return svg(900, 1900, drawLoginPage(art, 900, 1900));
    case 'banner':
      return svg(1200, 800, drawBanner(art, 1200, 800));
    case 'splash':
      return svg(900, 1900, art.scene(900, 1900));
    case 'header':
      return svg(1200, 300, art.scene(1200, 300));
    default:
      return undefined;
  }
}

function drawMap(place: string, dark?: string): Picture {
  return svg(800, 440, drawStreets(place, Boolean(dark)));
}

/** Names of companies and talks come percent-encoded; one that is not stays as it is. */
function readable(path: string): string {
  try {
    return decodeURIComponent(path);
  } catch {
    return path;
  }
}
