/** Set while code leaves a sale that is saved, so that nobody is asked about unsaved changes. */
export const programmaticNavigation = {
  isActive: false,
  setActive(isActive: boolean) {
    this.isActive = isActive;
  },
  reset() {
    this.isActive = false;
  },
  /** Leaves a form at once. */
  run(navigate: () => void) {
    this.setActive(true);
    navigate();
    this.reset();
  },
};
