// Loaded before a back end or a page that lives at another time.
globalThis.Date = class extends Date {
  constructor(...parts) {
    super(...(parts.length > 0 ? parts : [Date.now()]));
  }

  static now() {
    return super.now() + (globalThis.clockShift ?? Number(process.env.CLOCK_SHIFT));
  }
};
