/** Phones close the open modal by themselves. */
export const closeModalsByBack = () => {};

export const closeModalBeforePage = (_event: {preventDefault: () => void}) => {};
