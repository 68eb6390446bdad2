/** The address that opened the app; null when it was started without one. */
export declare function getInitialLink(): Promise<string | null>;

/** Hears of each address that the system hands to the running app. Returns the unsubscribe function. */
export declare function onLink(listener: (link: string) => void): () => void;
