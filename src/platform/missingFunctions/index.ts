/** Phones get their engine with the app; a browser can be older than what the app and its packages call. */
export {};
