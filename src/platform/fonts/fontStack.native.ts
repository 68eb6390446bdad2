/**
 * The name alone, since React Native takes one family, not a list.
 */
export const fontStack = (name: string) => name;
