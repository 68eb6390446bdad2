import { createContext, useContext } from 'react';

import { type Replacements, sheet, type Sheet, type Style, styleText } from './sheet';

const none: Replacements = {};

/**
 * The colours of the store whose screens lie below, by the grocery store's variables that they stand in for. Each
 * department store's navigator provides its own.
 */
export const StoreColors = createContext(none);

/** The variable that stands in for one of the grocery store's where this is called. */
export const useStoreVariable = (name: string): string => useContext(StoreColors)[name] ?? name;

/** Its value. */
export const useStoreText = (name: string) => styleText(useStoreVariable(name));

/** A sheet of what all stores share: a hook that gives the styles in the colours of the store where it is called. */
export function storeSheet<const S extends Record<string, Style>>(
  styles: S,
  onNarrowPhones?: Partial<Record<keyof NoInfer<S>, Style>>,
) {
  const sheets = new Map<Replacements, Sheet<S>>();
  return function useStyles(): Sheet<S> {
    const colors = useContext(StoreColors);
    let own = sheets.get(colors);
    if (!own) sheets.set(colors, (own = sheet(styles, onNarrowPhones, colors)));
    return own;
  };
}
