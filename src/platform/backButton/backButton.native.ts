const nothing = () => {};

export const followBackButton = () => nothing;
export const recountBackSteps = nothing;
