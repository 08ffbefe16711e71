/** In a browser a view or text is an element of the page, which its type doesn't say. */
export const elementOf = (view: unknown) => view as HTMLElement;
