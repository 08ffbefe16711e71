// Loaded before a back end that lives at another time.
const shift = Number(process.env.CLOCK_SHIFT);

globalThis.Date = class extends Date {
  constructor(...parts) {
    super(...(parts.length > 0 ? parts : [Date.now()]));
  }

  static now() {
    return super.now() + shift;
  }
};
