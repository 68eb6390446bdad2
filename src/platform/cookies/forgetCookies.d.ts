/** Removes the cookies of web pages shown in the app: the named ones in a browser, all on a phone. */
export declare function forgetCookies(names: readonly string[]): void;
