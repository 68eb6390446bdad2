/** Removes the cookies of web pages shown in the app: the named ones in a browser, all on a phone. */
export declare function removeCookies(names: readonly string[]): void;
