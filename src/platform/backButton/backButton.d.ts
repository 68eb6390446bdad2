/**
 * Lets the browser's back button do what a phone's does: the handler of the last caller goes back, or says that it
 * can't. The result ends that.
 *
 * A phone asks at each press. A browser must know before how often the handler can go back, or its button leaves the
 * app: once, unless `countSteps` says otherwise.
 */
export function followBackButton(goBack: () => boolean, countSteps?: () => number): () => void;

/** To be called when what `countSteps` gives has changed. */
export function recountBackSteps(): void;
