/** The address that opened the app; null when it was started without one. */
export declare function getInitialLink(): Promise<string | null>;

/** Calls the listener with each link that is opened in the running app. Returns the unsubscribe function. */
export declare function onLink(listener: (link: string) => void): () => void;
