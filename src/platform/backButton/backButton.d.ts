/**
 * Makes the browser's back button work like a phone's: the handler added last goes back, or returns false when it can't.
 * Returns the unsubscribe function.
 *
 * A phone asks at each press. A browser must know before how often the handler can go back, or its button leaves the
 * app: once, unless `countSteps` says otherwise.
 */
export function subscribeToBackButton(goBack: () => boolean, countSteps?: () => number): () => void;

/** Must be called when the result of `countSteps` has changed. */
export function updateBackSteps(): void;
