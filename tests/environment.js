// A worker that has nothing left to do needs longer to take its heap apart than Jest waits, which
// Jest reports as a leak. So it skips that. A timer that is really left behind is still reported.
if (process.send) process.once('beforeExit', () => process.exit());

module.exports = require(require('jest-expo/jest-preset').testEnvironment);
