import { existsSync, readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { pictureType } from '../http/pictureType';
import { drawFloorPlan } from './floorPlan';
import { drawLogo } from './logo';
import { drawPaper } from './paper';
import { drawPoster, posters } from './posters';
import { drawStreets } from './streets';
import { type Picture, svg } from './svg';

/** Pictures are files in this folder. What holds a name or shows a place is drawn when it is asked for. */
const albums: [RegExp, (...parts: string[]) => Picture | undefined][] = [
  [/^((?:events|groups)\/\d+\/\w+\.webp|drawing\.png)$/, readPicture],
  [/^(people)\/(\d+)(?:-(\w+))?\.webp$/, pickPicture],
  [/^(sessions)\/(\d+)\.webp$/, pickPicture],
  [/^events\/\d+\/map\.svg$/, () => svg(1200, 900, drawFloorPlan())],
  [/^events\/\d+\/(\w+)\.svg$/, drawSheet],
  [/^partners\/(.+)\.svg$/, drawLogo],
  [/^papers\/(.+)\.pdf$/, drawPaper],
  [/^maps\/([-\d.]+,[-\d.]+?)(-dark)?\.svg$/, drawMap],
];

/** The picture at an address of the platform such as `/pictures/people/1001-w1.webp`. */
export function findPicture(path: string): Picture | undefined {
  const name = readable(path).replace(/^\/pictures\//, '');
  for (const [address, find] of albums) {
    const match = name.match(address);
    if (match) return find(...match.slice(1));
  }
  return undefined;
}

function readPicture(name: string): Picture | undefined {
  const file = path.join(__dirname, name);
  if (!existsSync(file)) return undefined;
  const body = readFileSync(file);
  return { type: pictureType(body) as string, body };
}

/**
 * One of a folder, always the same for an id, though others have it too. `look` says what has to
 * fit a person's name: `w`, `m` or `n`, the complexion from 1 to 6, `g` for grey hair and `s` for a
 * headscarf, as in `w3g`.
 */
function pickPicture(folder: string, id: string, look?: string): Picture | undefined {
  const files = readdirSync(path.join(__dirname, folder));
  const fitting = files.filter((file) => !look || file.startsWith(`${look}-`));
  return readPicture(`${folder}/${fitting[Number(id) % fitting.length]}`);
}

function drawSheet(name: string): Picture | undefined {
  return Object.hasOwn(posters, name) ? svg(800, 1200, drawPoster(posters[name])) : undefined;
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
