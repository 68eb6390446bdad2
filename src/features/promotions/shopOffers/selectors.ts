import type { RootState } from '@/core/state';
import type { OfferId } from '@/models/Offer';

export const selectStoreOffers = (state: RootState) => state.guidedPurchaseStore;
export const selectOldStoreOffers = (state: RootState) => state.guidedPurchaseStoreOld;

export const selectAreFavoritesOff = (state: RootState) => state.guidedPurchase.isMyFavoritesDisabled;
/** The offers that the shop shows now. */
export const selectShopOffers = (state: RootState) =>
  selectAreFavoritesOff(state) ? selectOldStoreOffers(state) : selectStoreOffers(state);

/** An offer as the loyalty area holds it. */
export function selectOfferOutsideShop({ guidedPurchaseFidelity }: RootState, id: OfferId | null | undefined) {
  const { categoriesPromotions, searchedPromotions } = guidedPurchaseFidelity;
  const lists = [...Object.values(categoriesPromotions).map((entry) => entry?.promotions ?? []), searchedPromotions];
  return lists.flat().find((offer) => offer.id === id);
}
