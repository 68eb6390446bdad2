/**
 * Subscribing registers nothing here; one empty function serves as both the unsubscribe result and
 * the update.
 */
const nothing = () => {};

export const subscribeToBackButton = () => nothing;
export const updateBackSteps = nothing;
