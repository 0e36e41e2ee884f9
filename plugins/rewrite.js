/**
 * Rewrites one place of a native shell. A template that has lost the place is an error.
 * @param {{ modResults: { contents: string } }} file
 * @param {RegExp} place
 * @param {string} text
 */
function rewrite({ modResults }, place, text) {
  if (!place.test(modResults.contents)) throw new Error(`The native project has no ${place}.`);
  modResults.contents = modResults.contents.replace(place, text);
}

module.exports = { rewrite };
