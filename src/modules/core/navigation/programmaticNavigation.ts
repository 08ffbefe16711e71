/** Leaves a form that is saved, or whose changes don't matter, without the question about unsaved changes. */
export const programmaticNavigation = {
  isActive: false,
  run(navigate: () => void) {
    this.isActive = true;
    try {
      navigate();
    } finally {
      this.isActive = false;
    }
  },
};
