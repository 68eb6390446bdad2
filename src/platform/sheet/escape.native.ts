/**
 * Does nothing on phones, but `onEscape` still returns a function, which the sheet's effect uses
 * as its cleanup.
 */
const nothing = () => {};

export const onEscape = () => nothing;
export const moveFocus = nothing;
