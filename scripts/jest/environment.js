const NativeEnvironment = require('@react-native/jest-preset/jest/react-native-env');

require('./endWorkersAtOnce');

/** Stops the timers that a test file leaves, or they would hold its process for minutes. */
module.exports = class extends NativeEnvironment {
  async setup() {
    await super.setup();
    const timers = (this.timers = new Set());
    for (const name of ['setTimeout', 'setInterval']) {
      const start = this.global[name];
      this.global[name] = (...args) => {
        const timer = start(...args);
        timers.add(timer);
        return timer;
      };
    }
  }

  async teardown() {
    this.timers.forEach(clearTimeout);
    await super.teardown();
  }
};
