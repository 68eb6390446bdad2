/** Bundled font files by family name. */
export type Fonts = Readonly<Record<string, number | string>>;
/**
 * Registers the fonts. Never rejects. On phones the fonts are loaded when the promise resolves; browsers load each one
 * when a text first needs it, and show the system's font until then.
 */
export declare function loadFonts(fonts: Fonts): Promise<void>;
