// Browsers have text encoding, URL and URLSearchParams. This one lets them fetch the parts of the
// app that are loaded when they are needed. The package has no types for it.
require('expo/src/async-require');

export {};
