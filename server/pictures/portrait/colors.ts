/** Skin by complexion, from 1 (light) to 6 (dark): the face, its shaded side, and lips. */
export const skins = [
  { face: '#fbd9c3', shade: '#f2bfa3', lips: '#d9776c' },
  { face: '#f3c9a5', shade: '#e3ae86', lips: '#c9675a' },
  { face: '#dfa97f', shade: '#c98e64', lips: '#b1574b' },
  { face: '#c08457', shade: '#a66d44', lips: '#97463c' },
  { face: '#94603d', shade: '#7c4d2f', lips: '#7d3a33' },
  { face: '#6b432c', shade: '#563421', lips: '#8f4a44' },
];

/** Hair that goes with each complexion; darker ones come more often. */
export const hairs = [
  ['#e5b567', '#c98d4b', '#a5673f', '#7a4a2f', '#c4552d', '#4a3128', '#3a2a26'],
  ['#2b2225', '#3b2a26', '#56382a', '#241d22'],
  ['#2b2225', '#3b2a26', '#1f1a20', '#4c3226'],
  ['#1f1a20', '#2b2225', '#33241f'],
  ['#1b171c', '#251d1e'],
  ['#19151a', '#221a1b'],
];

export const greys = ['#cfd0d4', '#b4b6bd', '#e6e4e0', '#8f9199'];

/** A background, and clothes that look good in front of it. */
export const scenes = [
  { sky: '#ffd9a8', sun: '#ffc27a', clothes: ['#1f5f73', '#2c3271', '#f4f1ea'] },
  { sky: '#bfe6e4', sun: '#96d5d3', clothes: ['#e4572e', '#2c3271', '#f4f1ea'] },
  { sky: '#d9d4f2', sun: '#bfb7ea', clothes: ['#f2b544', '#3a3f7d', '#2f7f79'] },
  { sky: '#ffc9bd', sun: '#ffab9b', clothes: ['#2f7f79', '#33364f', '#fff3e2'] },
  { sky: '#cfe3b8', sun: '#b4d294', clothes: ['#c8553d', '#33476b', '#f7efe1'] },
  { sky: '#f7e3a1', sun: '#f2d06b', clothes: ['#7a4988', '#26557a', '#c44f42'] },
  { sky: '#b9d4f1', sun: '#97bfe8', clothes: ['#f08a4b', '#4b3f72', '#f4f1ea'] },
  { sky: '#f3c6da', sun: '#eaa8c5', clothes: ['#35624f', '#3b3a6b', '#f6c453'] },
  { sky: '#3f7d86', sun: '#54949c', clothes: ['#f6c453', '#f4efe6', '#ef8a6a'] },
  { sky: '#3d4484', sun: '#5058a0', clothes: ['#ff9f7a', '#8fd8d2', '#f4efe6'] },
];
