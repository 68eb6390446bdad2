/**
 * Lets the browser's back button do what a phone's does on its own: the handler goes back, or says that it can't. The
 * result ends that.
 */
export function followBackButton(goBack: () => boolean): () => void;

/**
 * Tells how many times the app itself can go back now. A phone asks at each press; a browser must know before, or its
 * back button leaves the app.
 */
export function announceBackSteps(steps: number): void;
