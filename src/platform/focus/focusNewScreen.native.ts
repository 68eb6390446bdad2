/**
 * Does nothing, so that shared code needs no platform check.
 */
export const focusNewScreen = () => {};
