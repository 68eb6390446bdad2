/*
 * Reads the shop's two offer slices and picks the current one by a flag that is kept in the
 * guidedPurchase slice. Offers of the loyalty area are in a further slice, searched by id.
 */
import type { OfferId } from '@/core/models/Offer';
import type { RootState } from '@/core/state';

export const selectStoreOffers = (state: RootState) => state.guidedPurchaseStore;
export const selectOldStoreOffers = (state: RootState) => state.guidedPurchaseStoreOld;

export const selectAreFavoritesOff = (state: RootState) => state.guidedPurchase.isMyFavoritesDisabled;
/** Offers that the shop currently shows. */
export const selectShopOffers = (state: RootState) =>
  selectAreFavoritesOff(state) ? selectOldStoreOffers(state) : selectStoreOffers(state);

/** Selects an offer of the loyalty area. */
export function selectOfferOutsideShop({ guidedPurchaseFidelity }: RootState, id: OfferId | null | undefined) {
  const { categoriesPromotions, searchedPromotions } = guidedPurchaseFidelity;
  // Categories come before search results, so a category's copy wins if both contain the offer.
  const lists = [...Object.values(categoriesPromotions).map((entry) => entry?.promotions ?? []), searchedPromotions];
  return lists.flat().find((offer) => offer.id === id);
}
