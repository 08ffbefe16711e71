/** Phones have every picture already. */
export function preloadStatePictures() {}
