// A browser looks every family up that is named, and this one is only seen until the font is there.
export const fontStack = (name: string) => `${name}, sans-serif`;
