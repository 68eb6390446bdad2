const nothing = () => {};

export const followBackButton = () => nothing;
export const announceBackSteps = nothing;
