import type { RootState } from './state';

/** What earlier areas need to know of later ones. The hub that owns the state `provides` a selector for it. */
interface Provided {
  /** Code of the store that serves the customer's address. */
  readonly erpCode: string | undefined;
  /** Whether the cart's bar covers the bottom of the screen: toasts appear above it. */
  readonly isCartShown: boolean;
  /** Whether the welcome screen has to tell that a product wasn't found. */
  readonly hasProductError: boolean;
  /** The last search, which is reported with each product that is added to the cart. */
  readonly lastSearch: { readonly lastSearchTerm: string; readonly currentPage: number };
  /** Whether the home's menu offers the courier of another app, as the delivery options then do too. */
  readonly isCourierInMenu: boolean;
}

export type ProvidedSelectors = { readonly [Name in keyof Provided]?: (state: RootState) => Provided[Name] };

let selectors: ProvidedSelectors = {};

/** Sets the selectors that the hubs provide. */
export function registerProvided(given: readonly ProvidedSelectors[]) {
  selectors = Object.assign({}, ...given) as ProvidedSelectors;
}

/** Creates a selector. It returns undefined if the store has no hub that provides the value. */
export const selectProvided =
  <Name extends keyof Provided>(name: Name) =>
  (state: RootState): Provided[Name] | undefined =>
    selectors[name]?.(state);
