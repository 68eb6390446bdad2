/** Opens the system's share sheet with the text. Gives false where there is none. */
export declare const share: (message: string) => Promise<boolean>;
