/*
 * Describes how product requests are started; the functions return nothing, so useOfferProducts
 * reads the outcome from the app state instead.
 */
import type { OfferId } from '@/core/models/Offer';

/** Requests for the products of an offer. */
export interface OfferProductsActions {
  readonly fetchProducts: (promotionId: OfferId, currentPage?: number) => void;
  readonly fetchProductsFiltered: (
    isEanSearch: boolean,
    filter: string,
    promotionId: OfferId,
    filteredCurrentPage?: number | null,
  ) => void;
  readonly resetPromotionsProductsFilter: () => void;
}
