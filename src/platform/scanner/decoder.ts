/** Phones bring a decoder of their own. */
export {};
