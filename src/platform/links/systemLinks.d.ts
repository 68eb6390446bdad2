/** Resolves to the link that opened the app; null without one. */
export declare function getInitialLink(): Promise<string | null>;

/** Calls the listener with each link opened while the app runs. Returns the unsubscribe function. */
export declare function onLink(listener: (link: string) => void): () => void;
