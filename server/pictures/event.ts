/*
 * Turns an event id and a picture name into a finished picture. The id selects a pair of
 * functions, one for the sign and one for the scene, and the name decides which is called and at
 * what size. Names outside the fixed ones are looked up among the posters, and an unknown name
 * gives undefined.
 */
import { dice } from '../world/tools/dice';
import { drawBench } from './art/bench';
import { drawBreads } from './art/breads';
import {
  benchSign,
  jarSign,
  lanternSign,
  moonSign,
  plateSign,
  roundLoafSign,
  sunAndWaves,
} from './art/emblems';
import { drawFloorPlan } from './art/floorPlan';
import { drawJars } from './art/jars';
import { drawLanterns } from './art/lanterns';
import { drawPoster, posters } from './art/posters';
import { drawCranes, drawSea, eveningSea, morningSea } from './art/sea';
import { drawNightSky } from './art/stars';
import { drawTable } from './art/table';
import { type Picture, svg } from './svg';

/**
 * A scene must work at any proportion: the same one fills the wide cover and the tall splash.
 */
type EventArt = { sign: () => string; scene: (width: number, height: number) => string };

/** What each event looks like. An event without an entry gets the sea, as its own id stirs it. */
const art: Record<string, EventArt> = {
  72: {
    sign: () => sunAndWaves(['#8fc7dc', '#fbe6bf'], '#fff8e3', ['#5aa7b3', '#2f7f98', '#1b3a5f']),
    // A new Dice is made for each call, so a picture does not depend on what was drawn before it.
    // The cranes follow the sea to stand in front of it.
    scene: (width, height) =>
      drawSea(width, height, morningSea, dice(72)) + drawCranes(width, height),
  },
  78: { sign: lanternSign, scene: (width, height) => drawLanterns(width, height, dice(78)) },
  79: { sign: moonSign, scene: (width, height) => drawNightSky(width, height, dice(79)) },
  80: { sign: benchSign, scene: (width, height) => drawBench(width, height, dice(80)) },
  81: { sign: roundLoafSign, scene: (width, height) => drawBreads(width, height, dice(81)) },
  121: { sign: jarSign, scene: (width, height) => drawJars(width, height, dice(121)) },
  122: { sign: plateSign, scene: (width, height) => drawTable(width, height, dice(122)) },
};

/**
 * The colours and the sign are the same for all these events; only the Dice, started from the id,
 * makes their waves and stars differ.
 */
const sea = (id: string): EventArt => ({
  sign: () =>
    sunAndWaves(['#2c3271', '#6a4c93', '#ff9c7a'], '#fff0cf', ['#3bc9cd', '#238a9c', '#1a2358']),
  scene: (width, height) => drawSea(width, height, eveningSea, dice(id)),
});

export function drawEventPicture(id: string, name: string): Picture | undefined {
  const { sign, scene } = art[id] ?? sea(id);
  switch (name) {
    case 'cover':
      return svg(1200, 900, scene(1200, 900));
    case 'splash':
      return svg(900, 1900, scene(900, 1900));
    case 'logo':
      return svg(400, 400, sign());
    // The floor plan and the posters do not depend on the id.
    case 'map':
      return svg(1200, 900, drawFloorPlan());
    default:
      // Asks for the table's own keys only, because the name comes from the address: one such as
      // constructor would otherwise find something inherited by the object.
      return Object.hasOwn(posters, name) ? svg(800, 1200, drawPoster(posters[name])) : undefined;
  }
}
