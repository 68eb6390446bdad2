import { createContext, useContext } from 'react';

import { type Replacements, createStyles, type Sheet, type Style, styleText } from './createStyles';

const none: Replacements = {};

/**
 * Colours of the current store, as replacements for the grocery store's style variables. Provided by the navigator of
 * each department store.
 */
export const StoreColors = createContext(none);

/** Returns the style variable that the current store uses in place of `name`, the grocery store's. */
export const useStoreVariable = (name: string): string => useContext(StoreColors)[name] ?? name;

/** Returns the value of `useStoreVariable`. */
export const useStoreText = (name: string) => styleText(useStoreVariable(name));

/**
 * Creates a style sheet for components that all stores share. Returns a hook with the styles in the current store's
 * colours.
 */
export function createStoreStyles<const S extends Record<string, Style>>(
  styles: S,
  onNarrowPhones?: Partial<Record<keyof NoInfer<S>, Style>>,
) {
  const sheets = new Map<Replacements, Sheet<S>>();
  return function useStyles(): Sheet<S> {
    const colors = useContext(StoreColors);
    let own = sheets.get(colors);
    if (!own) sheets.set(colors, (own = createStyles(styles, onNarrowPhones, colors)));
    return own;
  };
}
