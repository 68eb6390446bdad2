/** Opens the system's share sheet with the text. Resolves to false where there is none. */
export declare const share: (message: string) => Promise<boolean>;
