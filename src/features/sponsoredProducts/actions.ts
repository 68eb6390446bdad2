/*
 * Creates the actions that request and reset sponsored products. `as const` keeps each `type` a
 * literal, so code that handles the actions can tell them apart by it.
 */
import type { SelectedFilter } from '@/features/search/actions';

export const ACTION_FETCH_SPONSORED_PRODUCTS = 'SPONSORED.FETCH_SPONSORED_PRODUCTS';
export const ACTION_RESET_SPONSORED_PRODUCTS = 'SPONSORED.RESET_SPONSORED_PRODUCTS';

/** Asks for the advertised products that go with a search. */
export const fetchSponsoredProducts = (
  searchTerm: string,
  adSpaceId: string,
  filters: readonly SelectedFilter[] | undefined,
) => ({ type: ACTION_FETCH_SPONSORED_PRODUCTS, payload: { searchTerm, adSpaceId, filters } }) as const;
/**
 * Has no payload: the reset doesn't depend on a search term.
 */
export const resetSponsoredProducts = () => ({ type: ACTION_RESET_SPONSORED_PRODUCTS }) as const;
