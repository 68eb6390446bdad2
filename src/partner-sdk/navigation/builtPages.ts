/** The routes that have a page of their own, for who opens one only then. */
export const builtPages = new Set<string>();
