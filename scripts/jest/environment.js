const PresetEnvironment = require(require('jest-expo/jest-preset').testEnvironment);

// Node takes longer to free a worker's memory than the half second after which jest reports a leak.
// So a worker ends at once when it has nothing left to do. One that really leaks never gets there.
if (process.send) process.once('beforeExit', () => process.exit());

/**
 * The timers of a test file end with it, as an app's do when it is closed. One that ran on would
 * keep the worker alive, and with it everything that the file has loaded.
 */
module.exports = class extends PresetEnvironment {
  constructor(...parts) {
    super(...parts);
    this.timers = new Set();
    const remembered =
      (start) =>
      (...values) => {
        const timer = start(...values);
        if (this.timers) this.timers.add(timer);
        else clearTimeout(timer);
        return timer;
      };
    this.global.setTimeout = remembered(setTimeout);
    this.global.setInterval = remembered(setInterval);
  }

  async teardown() {
    for (const timer of this.timers) clearTimeout(timer);
    this.timers = undefined;
    await super.teardown();
  }
};
