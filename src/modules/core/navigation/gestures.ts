// A browser needs no gesture library: pages go back by its own back button.
export {};
