/** Separates the items of a list. */
export const SEPARATOR = '|';
