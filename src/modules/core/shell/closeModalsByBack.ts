/** Phones close the open modal by themselves. */
export const closeModalsByBack = () => {};
