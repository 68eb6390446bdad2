/** What a style's `fontFamily` must say for a font: a browser also wants to know what to draw until it is there. */
export declare const fontStack: (name: string) => string;
