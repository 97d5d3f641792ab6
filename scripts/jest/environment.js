// Node takes longer to free a worker's memory than the half second after which jest reports a leak.
// So a worker ends at once when it has nothing left to do. One that really leaks never gets there.
if (process.send) process.once('beforeExit', () => process.exit());

module.exports = require(require('jest-expo/jest-preset').testEnvironment);
