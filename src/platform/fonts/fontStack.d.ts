/** Returns the `fontFamily` for a font; in a browser with a fallback until it has loaded. */
export declare const fontStack: (name: string) => string;
