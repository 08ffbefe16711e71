/** Leaves a form that is saved, or whose changes don't matter, without the question about unsaved changes. */
export const programmaticNavigation = {
  isActive: false,
  run<Result>(navigate: () => Result) {
    const wasActive = this.isActive;
    this.isActive = true;
    try {
      return navigate();
    } finally {
      this.isActive = wasActive;
    }
  },
};
