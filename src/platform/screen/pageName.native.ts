/**
 * Does nothing, since a phone app has no browser page to name.
 */
export const namePage = () => {};
