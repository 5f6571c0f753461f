// Phones always say when they have nothing else to do.
export {};
