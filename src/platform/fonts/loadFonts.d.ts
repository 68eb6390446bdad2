/** A font's family name and its bundled file. */
export type Fonts = Readonly<Record<string, number | string>>;
/**
 * Makes the fonts known under their names and never rejects. A phone has them when the promise settles; a browser
 * fetches each when a text first needs it, and shows that text in the system's font until then.
 */
export declare function loadFonts(fonts: Fonts): Promise<void>;
