const nothing = () => {};

export const keepFocus = () => nothing;
export const focusNewScreen = nothing;
