import type { OfferId } from '@/models/Offer';

/** How the detail of an offer for several products gets them. */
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
