const { testEnvironment } = require("jest-expo/android/jest-preset");
const Environment = require(testEnvironment);

/** Clears all timers after the tests: those that still run would keep the process alive. */
module.exports = class extends Environment {
  timers = new Set();
  isOff = false;

  constructor(...given) {
    super(...given);
    for (const name of ["setTimeout", "setInterval"]) {
      const start = this.global[name];
      const startHere = (...task) => {
        const timer = start(...task);
        if (this.isOff) clearTimeout(timer);
        else this.timers.add(timer);
        return timer;
      };
      this.global[name] = Object.assign(startHere, start);
    }
  }

  async teardown() {
    this.isOff = true;
    for (const timer of this.timers) clearTimeout(timer);
    await super.teardown();
  }
};
