// A single fallback, since browsers look up every family in the list.
export const fontStack = (name: string) => `${name}, sans-serif`;
