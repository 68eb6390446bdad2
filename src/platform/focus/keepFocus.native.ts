const nothing = () => {};

export const keepFocus = () => nothing;
export const focusNewScreen = nothing;
export const focusTop = nothing;
export const isUsingKeyboard = () => false;
