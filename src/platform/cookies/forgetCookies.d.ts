/** Removes cookies that web pages have got in the app: in a browser those with these names, on a phone all. */
export declare function forgetCookies(names: readonly string[]): void;
