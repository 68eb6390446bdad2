import type { Texts } from './Texts';

/** One table of several; a later one wins. Without a prototype an object takes so many names several times faster. */
export const joinTexts = (...tables: readonly Texts[]): Texts =>
  Object.assign(Object.create(null) as Record<string, string>, ...tables) as Texts;
